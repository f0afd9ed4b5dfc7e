/*
 * Places a black line drawing of a seat and a red seated figure on VoucherDisc's white disc.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';
import { VoucherDisc } from '../frames';

/**
 * The 42 by 42 canvas fits VoucherDisc, whose outer circle has radius 21 around (21, 21). The red
 * figure comes after the seat so that it covers the seat's lines where they cross.
 */
export const TarlamaxUpgradeIcon = CreateIcon(
  <VoucherDisc>
    <Path
      d="M11.5 10.5a2.2 2.2 0 0 1 4.2-1.2l4.6 13.2h9.2a2 2 0 0 1 0 4H18.6a3 3 0 0 1-2.9-2.1zM17 26.5v5.5m8-5.5v5.5m-10.5 0h13"
      fill="none"
      stroke="#000"
      strokeWidth="1"
    />
    <Path
      d="M15.9 11.5a2.3 2.3 0 1 1 4.6 0 2.3 2.3 0 1 1-4.6 0z m4.25 3.45l2.4 5a1.5 1.5 0 0 1-2.7 1.3l-2.4-5a1.5 1.5 0 0 1 2.7-1.3z m1.45 4.75l6.4 0a1.2 1.2 0 0 1 0 2.4l-6.4 0a1.2 1.2 0 0 1 0-2.4z m7.27 0.71l3.2 5.7a1 1 0 0 1-1.74 0.98l-3.2-5.7a1 1 0 0 1 1.74-0.98z m-8.09-4.58l5 1.6a0.6 0.6 0 0 1-0.36 1.14l-5-1.6a0.6 0.6 0 0 1 0.36-1.14z m10.82 8.31l3.5 5.9a0.7 0.7 0 0 1-1.2 0.72l-3.5-5.9a0.7 0.7 0 0 1 1.2-0.72z"
      fill="#ED1C24"
    />
  </VoucherDisc>,
  '0 0 42 42',
);
