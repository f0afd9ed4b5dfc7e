import type { View } from 'react-native';

// Phones have no keys that the focus could follow.
/** The keyboard on the screen goes once something was entered. */
export const blursOnEnter: boolean | undefined = undefined;
export const takeFocus = (_view: View | null) => undefined;
export const takeLostFocus = (_view: View | null) => undefined;
