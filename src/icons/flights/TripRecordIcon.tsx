/*
 * Draws a ticket with a radius 1.5 notch in each side; three text lines run against the outline
 * and so become holes.
 */
import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';

export const TripRecordIcon = CreateIcon(
  <Path d="M12 3.5a1.5 1.5 0 0 0 0 3v2.3a1.2 1.2 0 0 1-1.2 1.2H1.2A1.2 1.2 0 0 1 0 8.8V6.5a1.5 1.5 0 0 0 0-3V1.2A1.2 1.2 0 0 1 1.2 0h9.6A1.2 1.2 0 0 1 12 1.2zM8.5 2.3h-5a.5.5 0 1 0 0 1h5a.5.5 0 1 0 0-1m0 2.2h-5a.5.5 0 0 0 0 1h5a.5.5 0 1 0 0-1m-5 2.2a.5.5 0 0 0 0 1h2.8a.5.5 0 0 0 0-1z" />,
);
