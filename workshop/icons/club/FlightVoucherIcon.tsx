/*
 * Shows a red aircraft seen from the front above the word FREE, inside a VoucherDisc given opacity
 * 0.2.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';
import { VoucherDisc } from '../frames';

/**
 * The letters are plotted as outlines, so they need no font. The cockpit windows wind against the
 * round fuselage and stay open, letting the disc show through.
 */
export const FlightVoucherIcon = CreateIcon(
  <VoucherDisc opacity="0.2">
    <Path
      d="M16.2 16.2a4.8 4.8 0 1 1 9.6 0 4.8 4.8 0 1 1-9.6 0z m2.1-1.6l2.3 0 0-1.4-1.7 0z m3.1 0l2.3 0-0.6-1.4-1.7 0z m-0.8-9.1l0.8 0 0.3 6.1-1.4 0z m-5.1 4.8l11 0 0 1-11 0z m1.9 9.1l-11.9-3.1 0-1.1 11.1 1.8z m8-2.4l11.1-1.8 0 1.1-11.9 3.1z m-14.7 2a1.8 1.8 0 1 1 3.6 0 1.8 1.8 0 1 1-3.6 0z m17 0a1.8 1.8 0 1 1 3.6 0 1.8 1.8 0 1 1-3.6 0z"
      fill="#ED1C24"
    />
    <Path d="M18.4 21.5h0.8v1.6h-0.8z m4.4 0h0.8v1.6h-0.8z" fill="#FFF" />
    <Path
      d="M10.5 25h4.2v1.2h-2.8v1.6h2.5v1.2h-2.5v3.4h-1.4z m5.5 0h2.6a2.2 2.2 0 0 1 0.9 4.2l1.5 3.2h-1.6l-1.3-2.9h-0.7v2.9h-1.4z m1.4 1.2v2.2h1.1a1.1 1.1 0 0 0 0-2.2z m4.9-1.2h4.3v1.2h-2.9v1.6h2.6v1.2h-2.6v2.2h2.9v1.2h-4.3z m5.7 0h4.3v1.2h-2.9v1.6h2.6v1.2h-2.6v2.2h2.9v1.2h-4.3z"
      fill="#000"
    />
  </VoucherDisc>,
  '0 0 42 42',
);
