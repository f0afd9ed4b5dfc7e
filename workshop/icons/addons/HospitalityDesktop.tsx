/*
 * Places a cocktail glass with a bent straw and a fruit slice inside the shared BenefitTile. The
 * path sets no fill, so its colour comes from the elements around it.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';
import { BenefitTile } from '../frames';

export const HospitalityDesktop = CreateIcon(
  <BenefitTile>
    <Path d="M9 20.2l12.4 0-6.2 7z m5.6 5.8h1.2v5.6h-1.2z m-2.4 5h6a0.6 0.6 0 0 1 0.6 0.6v0a0.6 0.6 0 0 1-0.6 0.6h-6a0.6 0.6 0 0 1-0.6-0.6v0a0.6 0.6 0 0 1 0.6-0.6z m3.16-9.77l-2.4-4.6a0.5 0.5 0 0 1 0.88-0.46l2.4 4.6a0.5 0.5 0 0 1-0.88 0.46z m-1.96-4.33l-2.8 0a0.5 0.5 0 0 1 0-1l2.8 0a0.5 0.5 0 0 1 0 1z m5.2 2.5a3.4 3.4 0 1 1 5.2 1.6l-1.9-2.9z" />
  </BenefitTile>,
  '0 0 32 50',
);
