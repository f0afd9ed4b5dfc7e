/*
 * Draws a thin info sign in one path, where circles of radius 5 and 4.2 leave a 0.8-unit ring.
 */
import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';

export const InfoLineIcon = CreateIcon(
  <Path d="M0 5a5 5 0 1 1 10 0A5 5 0 1 1 0 5m.8 0a4.2 4.2 0 1 0 8.4 0A4.2 4.2 0 1 0 .8 5m3.55-2.1a.65.65 0 1 1 1.3 0 .65.65 0 1 1-1.3 0M5.5 4.6v2.7a.5.5 0 0 1-1 0V4.6a.5.5 0 0 1 1 0" />,
  '0 0 10 10',
);
