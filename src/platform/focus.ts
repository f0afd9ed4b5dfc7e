import type { View } from 'react-native';

// Phones have no keys that the focus could follow.
export const takeFocus = (_view: View | null) => undefined;
export const takeLostFocus = (_view: View | null) => undefined;
export const leaveFocusToPage = () => undefined;
export const giveFocus = (_view: View) => undefined;
