/*
 * Joins two rounded bars into an upward chevron at 40% fill opacity over a 10% disc; both inherit
 * their colour.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, Path } from '#/icons/vector';

export const UpArrowIconWeb = CreateIcon(
  <>
    <Circle cx="8.5" cy="8.5" r="8.5" fillOpacity="0.1" />
    <Path
      d="M4.33 9.63l3.6-3.6a0.8 0.8 0 0 1 1.14 1.14l-3.6 3.6a0.8 0.8 0 0 1-1.14-1.14z m4.74-3.6l3.6 3.6a0.8 0.8 0 0 1-1.14 1.14l-3.6-3.6a0.8 0.8 0 0 1 1.14-1.14z"
      fillOpacity="0.4"
    />
  </>,
  '0 0 17 17',
);
