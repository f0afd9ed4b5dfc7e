/*
 * React Native's `Role` type has no `listbox`, so phones announce a plain list.
 */
import type { Role } from 'react-native';

export const LISTBOX: Role = 'list';
