/*
 * Fills the shared personDisc with a red gradient, whose id must match the url(#...) fill; evenodd
 * cuts holes by nesting.
 */
import { CreateIcon } from '../CreateIcon';
import { RedGradient } from '../frames';
import { Path } from '../vector';
import { personDisc } from './shapes';

export const MyProfileIcon = CreateIcon(
  <>
    <RedGradient id="MyProfileIcon-red" />
    <Path d={personDisc} fill="url(#MyProfileIcon-red)" fillRule="evenodd" />
  </>,
  '0 0 20 20',
);
