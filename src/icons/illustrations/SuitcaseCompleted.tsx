/*
 * Puts a green tick badge over the shared suitcase, lower left. The darker crescent shades the
 * badge's lower right rim and comes before the tick in paint order.
 */
import { CreateIcon } from '../CreateIcon';
import { Circle, Path } from '../vector';
import { greySuitcase } from './shapes';

export const SuitcaseCompleted = CreateIcon(
  <>
    {greySuitcase}
    <Circle cx="24.95" cy="94.95" r="24.95" fill="#1CAF5E" />
    <Path d="M41.06 75.9a24.95 24.95 0 1 1-35.17 35.16 24.95 24.95 0 0 0 35.17-35.17" fill="#179851" />
    <Path
      d="m14 96 7.5 7.5 14-15.5"
      fill="none"
      stroke="#FFF"
      strokeWidth="4.5"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </>,
  '0 0 97 150',
);
