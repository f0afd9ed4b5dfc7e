/*
 * Gives the icons their drawing elements in a browser: React renders a lower-case string as the
 * tag of that name, so the same JSX works as on phones.
 */
import type { CSSProperties } from 'react';

export const Circle = 'circle';
export const ClipPath = 'clipPath';
export const Defs = 'defs';
export const Ellipse = 'ellipse';
export const G = 'g';
export const LinearGradient = 'linearGradient';
export const Path = 'path';
export const Rect = 'rect';
export const Stop = 'stop';
export const Svg = 'svg';
export const Text = 'text';

const fixed: CSSProperties = { position: 'fixed' };

/**
 * Reads the address at the time of the call; a later change of page counts only from the next
 * call.
 */
const staysOnScreen = (name?: string) => name === 'closebutton' && window.location.pathname === '/trips/details/addons';

/**
 * The fixed position replaces the custom styles altogether; they are not merged.
 */
export const rootProps = (testID: string, customStyles?: CSSProperties, name?: string) => ({
  'data-testid': testID,
  style: staysOnScreen(name) ? fixed : customStyles,
});
