/*
 * Places the shared seat path in a BenefitTile, moved 9.9 to the right and 17.5 down.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';
import { BenefitTile } from '../frames';
import { seat } from '../shapes';

export const LegRoomDesktop = CreateIcon(
  <BenefitTile>
    <Path d={seat} transform="translate(9.9 17.5)" />
  </BenefitTile>,
  '0 0 32 50',
);
