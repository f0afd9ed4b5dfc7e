import type { View } from 'react-native';

// Phones bring what has the focus into view, above their keyboard.
export const comeIntoView = (_view: View | null) => undefined;
