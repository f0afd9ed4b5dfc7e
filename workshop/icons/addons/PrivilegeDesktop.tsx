/*
 * Shows a booklet with a second sheet behind it, inside BenefitTile. Circles of radius 2.9, 2.2
 * and 1.5 alternate in winding direction, giving a hole, a ring and a hole in the cover; the
 * crossing bars are filled again.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';
import { BenefitTile } from '../frames';

export const PrivilegeDesktop = CreateIcon(
  <BenefitTile>
    <Path d="M14.7 17.2l6.9 1.3a1.2 1.2 0 0 1 1 1.4l-1.7 9.3v-7.5a2.5 2.5 0 0 0-2.5-2.5h-5.1l0.1-0.9a1.2 1.2 0 0 1 1.3-1.1z m-4.4 3.2h8.1a1.3 1.3 0 0 1 1.3 1.3v10.4a1.3 1.3 0 0 1-1.3 1.3h-8.1a1.3 1.3 0 0 1-1.3-1.3v-10.4a1.3 1.3 0 0 1 1.3-1.3z m1.15 4.8a2.9 2.9 0 1 0 5.8 0 2.9 2.9 0 1 0-5.8 0z m0.7 0a2.2 2.2 0 1 1 4.4 0 2.2 2.2 0 1 1-4.4 0z m0.7 0a1.5 1.5 0 1 0 3 0 1.5 1.5 0 1 0-3 0z m-0.65-0.3h4.3v0.6h-4.3z m1.85-1.9h0.6v4.4h-0.6z m-1.95 7a0.5 0.5 0 0 0-0.5 0.5v0a0.5 0.5 0 0 0 0.5 0.5h4.5a0.5 0.5 0 0 0 0.5-0.5v0a0.5 0.5 0 0 0-0.5-0.5z" />
  </BenefitTile>,
  '0 0 32 50',
);
