/*
 * Draws a download arrow over a tray inside TripRing, whose group supplies the orange fill. The
 * path is six rounded bars, each 1.2 thick: three for the arrow, three for the tray.
 */
import { CreateIcon } from '../CreateIcon';
import { TripRing } from '../frames';
import { Path } from '../vector';

export const TripDownloadIcon = CreateIcon(
  <TripRing>
    <Path d="M11.6 6.2l0 6.2a0.6 0.6 0 0 1-1.2 0l0-6.2a0.6 0.6 0 0 1 1.2 0z m-2.78 3.28l2.6 2.6a0.6 0.6 0 0 1-0.84 0.84l-2.6-2.6a0.6 0.6 0 0 1 0.84-0.84z m1.76 2.6l2.6-2.6a0.6 0.6 0 0 1 0.84 0.84l-2.6 2.6a0.6 0.6 0 0 1-0.84-0.84z m-3.38 0.72l0 2.8a0.6 0.6 0 0 1-1.2 0l0-2.8a0.6 0.6 0 0 1 1.2 0z m-0.6 2.2l8.8 0a0.6 0.6 0 0 1 0 1.2l-8.8 0a0.6 0.6 0 0 1 0-1.2z m8.2 0.6l0-2.8a0.6 0.6 0 0 1 1.2 0l0 2.8a0.6 0.6 0 0 1-1.2 0z" />
  </TripRing>,
  '0 0 22 22',
);
