/*
 * Draws a luggage tag carrying the shared aircraft outline. The tag is plotted around the origin,
 * so the group can turn it 45 degrees in place before moving it to 18, 18, the centre of the
 * canvas.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { aircraft } from '#/icons/shapes';
import { G, Path } from '#/icons/vector';
import { InsuranceDisc } from '../frames';

export const InsuranceBaggageLossIcon = CreateIcon(
  <InsuranceDisc id="InsuranceBaggageLossIcon-disc">
    <G transform="translate(18 18) rotate(45)">
      <Path
        d="M-9.5-3.4-6-6.5H8a1.5 1.5 0 0 1 1.5 1.5V5A1.5 1.5 0 0 1 8 6.5H-6l-3.5-3.1z M-6.2 0h-14M3.6-3.2v6.4M6.4-3.2v6.4"
        fill="none"
        stroke="#fff"
        strokeWidth="1.6"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path d={aircraft} transform="translate(-1.4 0) rotate(90) scale(0.36)" />
    </G>
  </InsuranceDisc>,
  '0 0 36 36',
);
