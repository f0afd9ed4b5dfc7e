/*
 * Draws dish and steam in white at 1.4 scale; x 9 maps to 9.9 + 9 × 1.4 = 22.5, the disc's centre.
 */
import { dish, steam } from '#/icons/addons/shapes';
import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, G, Path } from '#/icons/vector';

export const HotMealsDesktop = CreateIcon(
  <>
    <Circle cx="22.5" cy="22.5" r="22.5" />
    <G fill="#FFF" transform="translate(9.9 9.6) scale(1.4)">
      <Path d={dish} />
      <Path d={steam} />
    </G>
  </>,
  '0 0 45 45',
);
