export { View as StickyColumn } from 'react-native';
