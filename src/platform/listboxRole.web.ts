import type { Role } from 'react-native';

// @ts-expect-error Browsers know more roles than React Native's types name.
export const LISTBOX: Role = 'listbox';
