/*
 * Draws the shared seat shape on a benefit tile, moved 9.9 right and 17.5 down to its place there.
 */
import { CreateIcon } from '../CreateIcon';
import { BenefitTile } from '../frames';
import { seat } from '../shapes';
import { Path } from '../vector';

export const LegRoomDesktop = CreateIcon(
  <BenefitTile>
    <Path d={seat} transform="translate(9.9 17.5)" />
  </BenefitTile>,
  '0 0 32 50',
);
