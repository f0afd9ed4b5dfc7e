import { configure } from '@testing-library/react-native';
import { View } from 'react-native';
import mockSafeArea from 'react-native-safe-area-context/jest/mock';
import { begin, moveClock } from './scripts/testDay.cjs';

// As the fake timers do, each file begins at the same moment, however long the run has taken.
moveClock(begin - Date.now());

jest.mock('react-native-safe-area-context', () => mockSafeArea);

// The preset's views don't know where they are.
Object.assign(View.prototype, { getBoundingClientRect: () => ({ top: 0 }) });

// React Native has it, the preset does not.
globalThis.requestIdleCallback ??= (start) =>
  Number(setTimeout(start, 0, { didTimeout: false, timeRemaining: () => 0 }));

// A screen that loads on first use is compiled on first use too, which takes a while on a fresh machine.
configure({ asyncUtilTimeout: 15_000 });
