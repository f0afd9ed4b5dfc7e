import { Platform, type ViewStyle } from 'react-native';

// @ts-expect-error Browsers have more cursors than React Native's types name.
export const notAllowedCursor: ViewStyle = Platform.select({ web: { cursor: 'not-allowed' }, default: {} });
