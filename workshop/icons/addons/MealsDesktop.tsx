/*
 * Draws a bowl with a curved cut-out highlight and a leaning spoon inside BenefitTile, leaving the
 * colour to be inherited, on a 32 by 50 canvas.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';
import { BenefitTile } from '../frames';

export const MealsDesktop = CreateIcon(
  <BenefitTile>
    <Path d="M9 23.5h14a7 7 0 0 1-4.2 6.4v1.5h-5.6v-1.5a7 7 0 0 1-4.2-6.4z m1.9 1.5a5.2 5.2 0 0 0 2.3 3.3 0.5 0.5 0 0 0 0.6-0.8 4.2 4.2 0 0 1-1.8-2.5 0.55 0.55 0 0 0-1.1 0z m6.76-2.47l2.2-4.4a0.6 0.6 0 0 1 1.08 0.54l-2.2 4.4a0.6 0.6 0 0 1-1.08-0.54z m2.18-5.92a1.3 1.9 27 1 1 2.32 1.18 1.3 1.9 27 1 1-2.32-1.18z" />
  </BenefitTile>,
  '0 0 32 50',
);
