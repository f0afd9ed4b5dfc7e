/*
 * Shows a red ticket with an aircraft and a ringed tick in front of a tilted black ticket with a
 * cross, inside VoucherDisc.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { aircraftFromSide } from '#/icons/shapes';
import { G, Path } from '#/icons/vector';
import { VoucherDisc } from '../frames';

/**
 * Paint order matters: the black ticket comes first so the red one overlaps it, and the red
 * ticket's white border separates the two. Both have inward arcs as side notches, and the dashed
 * line divides the aircraft from the tick.
 */
export const FreeCancellationVoucherIcon = CreateIcon(
  <VoucherDisc>
    <G transform="rotate(-24 21 21)">
      <Path
        d="M9 11a1.5 1.5 0 0 1 1.5-1.5h22a1.5 1.5 0 0 1 1.5 1.5v2.4a1.6 1.6 0 0 0 0 3.2v2.4a1.5 1.5 0 0 1-1.5 1.5h-22a1.5 1.5 0 0 1-1.5-1.5v-2.4a1.6 1.6 0 0 0 0-3.2z"
        fill="#000"
      />
      <Path d="m28.5 12.4 2.6 2.6m0-2.6-2.6 2.6" fill="none" stroke="#FFF" strokeWidth="0.543" />
    </G>
    <Path
      d="M7.5 20a1.5 1.5 0 0 1 1.5-1.5h24a1.5 1.5 0 0 1 1.5 1.5v3.4a1.6 1.6 0 0 0 0 3.2v3.4a1.5 1.5 0 0 1-1.5 1.5h-24a1.5 1.5 0 0 1-1.5-1.5v-3.4a1.6 1.6 0 0 0 0-3.2z"
      fill="#ED1C24"
      stroke="#FFF"
      strokeWidth="0.8"
    />
    <Path d={aircraftFromSide} fill="#FFF" transform="translate(16.5 25) rotate(-20) scale(0.62)" />
    <Path d="M25.3 20.5v9.5" stroke="#FFF" strokeWidth="0.6" strokeDasharray="1.2 0.9" />
    <Path
      d="m27.9 25.1 1.2 1.2 2-2.3M32.4 25a2.9 2.9 0 1 1-5.8 0 2.9 2.9 0 0 1 5.8 0z"
      fill="none"
      stroke="#FFF"
      strokeWidth="0.7"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </VoucherDisc>,
  '0 0 42 42',
);
