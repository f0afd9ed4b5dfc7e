/*
 * Draws a long orange arc with a red aircraft near its start.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { aircraft } from '#/icons/shapes';
import { Path } from '#/icons/vector';

/**
 * Transforms apply from right to left: the aircraft is enlarged, turned 32 degrees, then moved to
 * (45, 82), close to the arc's start at (39, 92).
 */
export const CurvedFlightPath = CreateIcon(
  <>
    <Path
      d="M39 92a155 155 0 1 0 265 160"
      fill="none"
      stroke="#F7941D"
      strokeWidth="2.5"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Path d={aircraft} fill="#ED1C24" transform="translate(45 82) rotate(32) scale(1.6)" />
  </>,
  '0 0 345 344',
);
