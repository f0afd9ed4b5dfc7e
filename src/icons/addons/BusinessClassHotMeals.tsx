import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';
import { dish, steam } from './shapes';

export const BusinessClassHotMeals = CreateIcon(
  <>
    <Path d={dish} fill="#F7941D" />
    <Path d={steam} fill="#B06000" />
  </>,
);
