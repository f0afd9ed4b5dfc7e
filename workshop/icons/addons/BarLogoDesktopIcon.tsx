/*
 * Draws a white cocktail glass with a straw on a 45-unit disc; the disc sets no fill, so it takes
 * the colour it inherits.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, Path } from '#/icons/vector';

export const BarLogoDesktopIcon = CreateIcon(
  <>
    <Circle cx="22.5" cy="22.5" r="22.5" />
    <Path
      d="m27.34 13.2 3.67-4.13a.65.65 0 0 1 .98.86l-2.9 3.27H31a.8.8 0 0 1 .6 1.34L22.3 24.8v7.89h4.2a.8.8 0 0 1 0 1.6h-10a.8.8 0 1 1 0-1.6h4.2v-7.9l-9.3-10.26a.8.8 0 0 1 .6-1.34zM13.8 14.8l2.9 3.2h9.6l2.9-3.2z"
      fill="#FFF"
    />
  </>,
  '0 0 45 45',
);
