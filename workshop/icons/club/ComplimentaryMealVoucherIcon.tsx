/*
 * Shows an outlined hand below a black tray that carries a red bowl with three steam bars, inside
 * VoucherDisc.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, G, Path } from '#/icons/vector';
import { VoucherDisc } from '../frames';

/**
 * The group turns fill off for line work, so the cuff sets its own white fill. It follows the hand
 * because it has to cover the hand's left end, and the button comes last to stay visible.
 */
export const ComplimentaryMealVoucherIcon = CreateIcon(
  <VoucherDisc>
    <G fill="none" stroke="#000" strokeWidth="0.625">
      <Path d="M12.5 33.5c.5-3.5 2.5-6.3 5.3-7.3l7.7-.2a1.3 1.3 0 0 1 0 2.6h-4.2 5.5l3.4-1.5a1.3 1.3 0 0 1 1.1 2.4L25 32.6a8 8 0 0 1-3.5.9z" />
      <Path d="M10.2 31.5h5v6.5l-5-2.2z" fill="#FFF" />
      <Circle cx="12.7" cy="35" r="0.5" />
    </G>
    <Path
      d="M9.25 23.4h23.5a0.75 0.75 0 0 1 0.75 0.75v0a0.75 0.75 0 0 1-0.75 0.75h-23.5a0.75 0.75 0 0 1-0.75-0.75v0a0.75 0.75 0 0 1 0.75-0.75z"
      fill="#000"
    />
    <Path
      d="M13 16.5h16a8 6.6 0 0 1-16 0z m1.8-0.9a3.2 3.2 0 0 1 5-1.6 3.4 3.4 0 0 1 5.2 0.3 2.6 2.6 0 0 1 2.3 1.3z m3.65-6.8l0 2.8a0.45 0.45 0 0 1-0.9 0l0-2.8a0.45 0.45 0 0 1 0.9 0z m3-1.4l0 3.8a0.45 0.45 0 0 1-0.9 0l0-3.8a0.45 0.45 0 0 1 0.9 0z m3 1.4l0 2.8a0.45 0.45 0 0 1-0.9 0l0-2.8a0.45 0.45 0 0 1 0.9 0z"
      fill="#ED1C24"
    />
  </VoucherDisc>,
  '0 0 42 42',
);
