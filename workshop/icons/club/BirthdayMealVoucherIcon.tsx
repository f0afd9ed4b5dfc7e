/*
 * Draws a red gift tag on a string, bearing a white cake with a candle, inside VoucherDisc.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { G, Path } from '#/icons/vector';
import { VoucherDisc } from '../frames';

/**
 * Rotating about 21, 21, the canvas centre, tilts string, tag and cake together. The string is
 * painted first so the tag covers its inner end, and the tag's hole winds against the outline to
 * stay open.
 */
export const BirthdayMealVoucherIcon = CreateIcon(
  <VoucherDisc>
    <G transform="rotate(-35 21 21)">
      <Path d="M9.6 21C6 17.6 3.6 20 5 22.4s4.6.6 3-2.2" fill="none" stroke="#231F20" strokeWidth="0.7" />
      <Path
        d="M12.8 13.5h18.2a2 2 0 0 1 2 2v11a2 2 0 0 1-2 2h-18.2a2 2 0 0 1-1.5-0.7l-3.6-6.1a1 1 0 0 1 0-1.4l3.6-6.1a2 2 0 0 1 1.5-0.7z m-3 7.5a1 1 0 1 0 2 0 1 1 0 1 0-2 0z"
        fill="#ED1C24"
      />
      <Path
        d="M17.3 21h10.4a0.8 0.8 0 0 1 0.8 0.8v3.4a0.8 0.8 0 0 1-0.8 0.8h-10.4a0.8 0.8 0 0 1-0.8-0.8v-3.4a0.8 0.8 0 0 1 0.8-0.8z m1.3-2.6h7.8a0.6 0.6 0 0 1 0.6 0.6v1a0.6 0.6 0 0 1-0.6 0.6h-7.8a0.6 0.6 0 0 1-0.6-0.6v-1a0.6 0.6 0 0 1 0.6-0.6z m3.5-2.4h0.8v2.6h-0.8z m-0.2-0.9a1 0.6 90 1 1 1.2 0 1 0.6 90 1 1-1.2 0z"
        fill="#FFF"
      />
    </G>
  </VoucherDisc>,
  '0 0 42 42',
);
