/*
 * Draws a seated figure on a faint disc. The figure takes currentColor, so the text colour around
 * it decides, while the disc stays fixed.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, Path } from '#/icons/vector';

export const ChooseSeat = CreateIcon(
  <>
    <Circle cx="13" cy="13" r="13" fill="#FEF4E8" opacity="0.1" />
    <Path
      d="M7.6 7.5a1.9 1.9 0 1 1 3.8 0 1.9 1.9 0 1 1-3.8 0m4.33 7.5h3.77a1.3 1.3 0 0 1 1.2.78l1.6 3.7a1.3 1.3 0 0 1-2.4 1.04l-1.25-2.92H11a1.3 1.3 0 0 1-1.23-.88l-1.6-4.7a1.3 1.3 0 0 1 2.46-.84z"
      fill="currentColor"
    />
  </>,
  '0 0 26 26',
);
