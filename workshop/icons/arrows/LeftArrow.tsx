/*
 * Strokes a left chevron on a white disc; radius 24.5 plus half the default 1-unit stroke gives an
 * outer radius of 25.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, Path } from '#/icons/vector';

export const LeftArrow = CreateIcon(
  <>
    <Circle cx="25" cy="25" r="24.5" fill="#FFF" stroke="#DDD" />
    <Path
      d="m28.5 16-9 9 9 9"
      fill="none"
      stroke="#A0A0A0"
      strokeWidth="2.5"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </>,
);
