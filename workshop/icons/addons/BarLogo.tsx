/*
 * Draws an orange stemmed glass on an opaque cream disc; the last subpath cuts a window near the
 * rim, so the disc shows through.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, Path } from '#/icons/vector';

export const BarLogo = CreateIcon(
  <>
    <Circle cx="13" cy="13" r="13" fill="#FEF4E8" />
    <Path
      d="M13.6 14.96v3.74h2a.6.6 0 1 1 0 1.2h-5.2a.6.6 0 1 1 0-1.2h2v-3.74a4.2 4.2 0 0 1-3.6-4.22l.4-3.8a.6.6 0 0 1 .6-.54h6.4a.6.6 0 0 1 .6.54l.4 3.8a4.2 4.2 0 0 1-3.6 4.22M10.34 7.6l-.27 2.6h5.86l-.27-2.6z"
      fill="#F7941D"
    />
  </>,
  '0 0 26 26',
);
