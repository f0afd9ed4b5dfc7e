/*
 * Strokes a grey chevron pointing left; fill is off because the path is open.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';

export const BackArrowIcon = CreateIcon(
  <Path
    d="M14.7 7 9.7 12l5 5"
    fill="none"
    stroke="#999"
    strokeWidth="2"
    strokeLinecap="round"
    strokeLinejoin="round"
  />,
  '0 0 24 24',
);
