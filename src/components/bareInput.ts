import type { TextStyle } from 'react-native';

/** Fills the box around it, which shows the focus in its place. */
export const bareInput: TextStyle = { flex: 1, minWidth: 0, outlineStyle: 'solid', outlineWidth: 0 };
