/*
 * Fills the shared tailFin in red; PartnerAircraftTailIcon re-exports this component, so changes
 * reach both.
 */
import { CreateIcon } from '../CreateIcon';
import { tailFin } from '../shapes';
import { Path } from '../vector';

export const VeloraLogo = CreateIcon(<Path d={tailFin} fill="#C30B12" />, '0 0 22 25');
