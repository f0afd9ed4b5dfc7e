import { configure } from '@testing-library/react-native';
import mockSafeArea from 'react-native-safe-area-context/jest/mock';

jest.mock('react-native-safe-area-context', () => mockSafeArea);

// A screen that loads on first use is compiled on first use too, which takes a while on a fresh machine.
configure({ asyncUtilTimeout: 15_000 });
