/*
 * Holds the seat outlines that several icons share, and puts the desktop seat together from three
 * of them: a frame, a panel on it and a band around the panel's foot. The business outlines span
 * 30 by 28 units, the normal one 13 by 12 and the desktop frame 32 by 35; icons scale or box them
 * by these sizes.
 */
import { Defs, LinearGradient, Path, Stop } from '../vector';

type Shades = readonly [top: string, bottom: string];

interface DesktopSeatProps {
  id: string;
  frame: Shades;
  panel?: string;
  band?: Shades;
}

/**
 * The inner outlines run against the direction of the outer one, which leaves them hollow under
 * SVG's default fill rule. Turned around, they would be filled.
 */
export const businessSeat =
  'M24.75 13.2A4 4 0 0 1 30 17a4 4 0 0 1-2 3.46v1.79A5.75 5.75 0 0 1 22.25 28H7.75A5.75 5.75 0 0 1 2 22.25v-1.79A4 4 0 0 1 0 17a4 4 0 0 1 5.25-3.8V7.75A7.75 7.75 0 0 1 13 0h4a7.75 7.75 0 0 1 7.75 7.75zm-1.5.9V7.75A6.25 6.25 0 0 0 17 1.5h-4a6.25 6.25 0 0 0-6.25 6.25v6.35a4 4 0 0 1 1.08 4.06 6 6 0 0 0 1.25.69 11 11 0 0 0 1.7.53 20 20 0 0 0 8.44 0 11 11 0 0 0 1.7-.53 6 6 0 0 0 1.25-.69 4 4 0 0 1 1.08-4.06m-.37 5.4a10 10 0 0 1-3.32 1.34 22 22 0 0 1-9.12 0 10 10 0 0 1-3.32-1.34 4 4 0 0 1-3.62 1.47v1.28a4.25 4.25 0 0 0 4.25 4.25h14.5a4.25 4.25 0 0 0 4.25-4.25v-1.28a4 4 0 0 1-3.62-1.47M1.5 17a2.5 2.5 0 1 0 5 0 2.5 2.5 0 1 0-5 0m22 0a2.5 2.5 0 1 0 5 0 2.5 2.5 0 1 0-5 0';

/**
 * The armrests are discs of radius 4, and the back curves around their centres at radius 5: that
 * leaves a gap of 1 unit, which alone sets the parts apart in a single colour.
 */
export const businessSeatTaken =
  'M5.25 12.16V7.75A7.75 7.75 0 0 1 13 0h4a7.75 7.75 0 0 1 7.75 7.75v4.4a5 5 0 0 0-3.25 7.02 47 47 0 0 1-13 0 5 5 0 0 0-3.25-7.01M0 17a4 4 0 1 1 8 0 4 4 0 1 1-8 0m22 0a4 4 0 1 1 8 0 4 4 0 1 1-8 0M7.93 20.09a47 47 0 0 0 14.14 0 5 5 0 0 0 5.93 1.5v.66A5.75 5.75 0 0 1 22.25 28H7.75A5.75 5.75 0 0 1 2 22.25v-.67a5 5 0 0 0 5.93-1.5';

export const normalSeat =
  'M2.5 8.7V3.5A3.5 3.5 0 0 1 6 0h1a3.5 3.5 0 0 1 3.5 3.5v5.2a.5.5 0 0 1-.5.5H3a.5.5 0 0 1-.5-.5m7-.5V3.5A2.5 2.5 0 0 0 7 1H6a2.5 2.5 0 0 0-2.5 2.5v4.7zM1 5.8v3.7A1.5 1.5 0 0 0 2.5 11h8A1.5 1.5 0 0 0 12 9.5V5.8a.5.5 0 1 1 1 0v3.7a2.5 2.5 0 0 1-2.5 2.5h-8A2.5 2.5 0 0 1 0 9.5V5.8a.5.5 0 1 1 1 0';

const seatFrame =
  'M28 14.5a4.4 4.4 0 0 1 2.9 1.29A4.3 4.3 0 0 1 32 18.8V29a6 6 0 0 1-6 6H6a6 6 0 0 1-6-6V18.8a4.3 4.3 0 0 1 1.1-3.01A4.4 4.4 0 0 1 4 14.5V6a6 6 0 0 1 6-6h12a6 6 0 0 1 6 6z';

/**
 * Reaches down to y 25.5, while the band begins at 24.5 between its arms: drawn later, the band
 * covers the panel's lower edge.
 */
const seatPanel = 'M21.5 2.5a4 4 0 0 1 4 4v15a4 4 0 0 1-4 4h-11a4 4 0 0 1-4-4v-15a4 4 0 0 1 4-4z';

const seatBand =
  'M7.2 24.5h17.6V19a2.7 2.7 0 1 1 5.4 0v9.7a4.5 4.5 0 0 1-4.5 4.5H6.3a4.5 4.5 0 0 1-4.5-4.5V19a2.7 2.7 0 0 1 5.4 0z';

/**
 * The `id` has to differ between icons, since a browser looks up `url(#...)` in the whole
 * document. Each gradient runs over the height of its own shape, so a band in the frame's shades
 * still stands out: at its top, y 16.3, it has the first shade, where the frame is already 47% on
 * its way to the second.
 */
export const DesktopSeat = ({ id, frame, panel = '#FFF', band = frame }: DesktopSeatProps) => (
  <>
    <Defs>
      <LinearGradient id={`${id}-frame`} x1="0" y1="0" x2="0" y2="1">
        <Stop offset="0" stopColor={frame[0]} />
        <Stop offset="1" stopColor={frame[1]} />
      </LinearGradient>
      <LinearGradient id={`${id}-band`} x1="0" y1="0" x2="0" y2="1">
        <Stop offset="0" stopColor={band[0]} />
        <Stop offset="1" stopColor={band[1]} />
      </LinearGradient>
    </Defs>
    <Path d={seatFrame} fill={`url(#${id}-frame)`} />
    <Path d={seatPanel} fill={panel} />
    <Path d={seatBand} fill={`url(#${id}-band)`} />
  </>
);
