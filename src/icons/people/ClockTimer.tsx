/*
 * Draws an alarm clock turned 12 degrees anticlockwise about 30,31. Legs and bells come before the
 * face, which covers their inner ends; the open hand and arc paths set fill="none" to drop the
 * inherited pale green.
 */
import { CreateIcon } from '../CreateIcon';
import { Circle, G, Path } from '../vector';

export const ClockTimer = CreateIcon(
  <G
    fill="#E5FFF1"
    stroke="#00BD9C"
    strokeWidth="2"
    strokeLinecap="round"
    strokeLinejoin="round"
    transform="translate(0 -1.8) rotate(-12 30 31)"
  >
    <Path d="M20.5 49.5 16 56m23.5-6.5L44 56M30 11.5v-5m-3.5 0h7" />
    <Path d="M11.5 20.5a7.5 7.5 0 1 1 11-9.5zm37 0a7.5 7.5 0 1 0-11-9.5z" />
    <Circle cx="30" cy="33" r="20" />
    <Path d="M30 33V21.5M30 33l7.5 4.5M30 16.8v1.5m0 29.4v1.5M13.8 33h1.5m29.4 0h1.5" fill="none" />
    <Path d="M5.5 27a25 25 0 0 0 0 12m49-12a25 25 0 0 1 0 12" fill="none" />
  </G>,
);
