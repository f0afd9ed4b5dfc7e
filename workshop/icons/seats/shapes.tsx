/*
 * Draws a desktop seat from three outlines stacked in order: frame, panel and band. Frame and band
 * are filled with gradients running from top to bottom, the panel with one flat colour.
 */
import { Defs, LinearGradient, Path, Stop } from '#/icons/vector';

type Shades = readonly [top: string, bottom: string];

interface DesktopSeatProps {
  id: string;
  frame: Shades;
  panel?: string;
  band?: Shades;
}

const seatFrame =
  'M28 14.5a4.4 4.4 0 0 1 2.9 1.29A4.3 4.3 0 0 1 32 18.8V29a6 6 0 0 1-6 6H6a6 6 0 0 1-6-6V18.8a4.3 4.3 0 0 1 1.1-3.01A4.4 4.4 0 0 1 4 14.5V6a6 6 0 0 1 6-6h12a6 6 0 0 1 6 6z';

const seatPanel = 'M21.5 2.5a4 4 0 0 1 4 4v15a4 4 0 0 1-4 4h-11a4 4 0 0 1-4-4v-15a4 4 0 0 1 4-4z';

const seatBand =
  'M7.2 24.5h17.6V19a2.7 2.7 0 1 1 5.4 0v9.7a4.5 4.5 0 0 1-4.5 4.5H6.3a4.5 4.5 0 0 1-4.5-4.5V19a2.7 2.7 0 0 1 5.4 0z';

/**
 * On the web an SVG id is looked up in the whole document, so two differently coloured seats need
 * different ids. From "A" come "A-frame" and "A-band", and the fills must use the same names.
 * Without a band of its own, a seat repeats the shades of its frame.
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
