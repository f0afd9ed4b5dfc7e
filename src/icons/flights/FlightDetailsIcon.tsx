/*
 * Stretches the shared tailFin from VeloraLogo's 22 by 25 box to about 26 by 30.
 */
import { CreateIcon } from '../CreateIcon';
import { tailFin } from '../shapes';
import { Path } from '../vector';

export const FlightDetailsIcon = CreateIcon(
  <Path d={tailFin} fill="#FF0006" transform="scale(1.18 1.2)" />,
  '0 0 26 30',
);
