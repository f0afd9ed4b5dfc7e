/*
 * Draws a printer inside TripRing: paper above, a body with two small round holes, and a sheet
 * below.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { TripRing } from '#/icons/frames';
import { Path } from '#/icons/vector';

/**
 * The body has a notch from x 7.5 to 14.5, and the lower sheet, from 8.4 to 13.6, sits in it with
 * a gap of 0.9 on either side.
 */
export const TripPrintIcon = CreateIcon(
  <TripRing>
    <Path d="M7.7 6h6.6v2.2h-6.6z m-0.9 3h8.4a0.9 0.9 0 0 1 0.9 0.9v3.7a0.8 0.8 0 0 1-0.8 0.8h-0.8v-1.7h-7v1.7h-0.8a0.8 0.8 0 0 1-0.8-0.8v-3.7a0.9 0.9 0 0 1 0.9-0.9z m7.1 1.9a0.5 0.5 0 1 0 1 0 0.5 0.5 0 1 0-1 0z m-1.7 0a0.5 0.5 0 1 0 1 0 0.5 0.5 0 1 0-1 0z m-3.8 2.6h5.2v2.5h-5.2z" />
  </TripRing>,
  '0 0 22 22',
);
