/*
 * Groups the shared dish and steam paths so that one offset, one 0.8 scale and the inherited text
 * colour apply to both.
 */
import { dish, steam } from '#/icons/addons/shapes';
import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, G, Path } from '#/icons/vector';

export const HotMeals = CreateIcon(
  <>
    <Circle cx="13" cy="13" r="13" fill="#FEF4E8" opacity="0.1" />
    <G fill="currentColor" transform="translate(5.8 5.6) scale(0.8)">
      <Path d={dish} />
      <Path d={steam} />
    </G>
  </>,
  '0 0 26 26',
);
