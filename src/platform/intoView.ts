/*
 * Phones get refs that do nothing, so shared components can pass them anywhere.
 */
import type { View } from 'react-native';

export const comeIntoView = (_view: View | null) => undefined;
export const followKeys = (_view: View | null) => undefined;
