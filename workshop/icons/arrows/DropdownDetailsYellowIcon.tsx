/*
 * Places the shared chevronDown path, shrunk to 0.75, on a 17-unit disc of the same orange at 10%
 * opacity.
 */
import { chevronDown } from '#/icons/arrows/shapes';
import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, Path } from '#/icons/vector';

export const DropdownDetailsYellowIcon = CreateIcon(
  <>
    <Circle cx="8.5" cy="8.5" r="8.5" fill="#F7941D" opacity="0.1" />
    <Path d={chevronDown} fill="#F7941D" transform="translate(4 5.6) scale(0.75)" />
  </>,
);
