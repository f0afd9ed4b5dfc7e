/*
 * Draws a tumbling figure below short vertical strokes inside InsuranceDisc. The limbs are open
 * white lines, so their fill is off, while the head is a circle that inherits its fill.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, Path } from '#/icons/vector';
import { InsuranceDisc } from '../frames';

export const InsuranceAccidentIcon = CreateIcon(
  <InsuranceDisc id="InsuranceAccidentIcon-disc">
    <Path
      d="M22.6 16.9 17 21.6l-6 .8m6-.8-1.2 5.6-5 2.6M22.6 16.9l-6.2-2.1-3.6 2.4m9.8-.3 1.6 6.6 4 1.6M9.6 9.4v3.4m4.4-5.4v3.4M18.4 6v3.4m4.4-2v3.4m4.4-1.4v3.4"
      fill="none"
      stroke="#fff"
      strokeWidth="1.8"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Circle cx="25.9" cy="15.2" r="2.7" />
  </InsuranceDisc>,
  '0 0 36 36',
);
