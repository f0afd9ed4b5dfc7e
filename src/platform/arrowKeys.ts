import type { View } from 'react-native';

// Phones have no keys to walk with.
export const arrowKeys = (_columns = 1) => ({});
export const takeFocus = (_view: View | null) => undefined;
export const takeLostFocus = (_view: View | null) => undefined;
