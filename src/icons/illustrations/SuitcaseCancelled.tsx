/*
 * Puts a no-entry badge over the shared suitcase. The radius 20 white disc goes beneath the badge
 * so that its cut-out halves show white and not the suitcase.
 */
import { CreateIcon } from '../CreateIcon';
import { Circle, Path } from '../vector';
import { greySuitcase } from './shapes';

export const SuitcaseCancelled = CreateIcon(
  <>
    {greySuitcase}
    <Circle cx="25" cy="95" r="20" fill="#FFF" />
    <Path d="M38.51 82.99A18.08 18.08 0 0 0 13 108.53 18.08 18.08 0 1 1 38.5 83" fill="#000" opacity="0.1" />
    <Path
      d="M0 95a25 25 0 1 1 50 0 25 25 0 1 1-50 0m10.04 10.16 25.11-25.12a18.08 18.08 0 0 0-25.11 25.12m4.8 4.8a18.08 18.08 0 0 0 25.12-25.11z"
      fill="#FF6465"
    />
  </>,
  '0 0 97 150',
);
