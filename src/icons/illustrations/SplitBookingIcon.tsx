/*
 * Draws two overlapping white squares, merged into one outline, on a red gradient tile. A dashed
 * diagonal arrow with a head at both ends is cut out of them, letting the tile show through.
 */
import { CreateIcon } from '../CreateIcon';
import { RedGradient } from '../frames';
import { Path, Rect } from '../vector';

/**
 * The id given to RedGradient must match the one in the tile's url(#...) fill.
 */
export const SplitBookingIcon = CreateIcon(
  <>
    <RedGradient id="SplitBookingIcon-red" />
    <Rect width="25" height="25" rx="2.778" fill="url(#SplitBookingIcon-red)" />
    <Path
      d="M14.5 10.5h4.7a1.8 1.8 0 0 1 1.8 1.8v6.9a1.8 1.8 0 0 1-1.8 1.8h-6.9a1.8 1.8 0 0 1-1.8-1.8v-4.7H5.8A1.8 1.8 0 0 1 4 12.7V5.8A1.8 1.8 0 0 1 5.8 4h6.9a1.8 1.8 0 0 1 1.8 1.8zM7.05 7.83l1.26 1.26a.55.55 0 1 0 .78-.78L7.83 7.05H9.5a.55.55 0 1 0 0-1.1h-3a.55.55 0 0 0-.55.55v3a.55.55 0 1 0 1.1 0zm3.94 2.38a.55.55 0 0 0-.78.78l1.2 1.2a.55.55 0 0 0 .78-.78zm3.9 3.9-1.2-1.2a.55.55 0 1 0-.78.78l1.2 1.2a.55.55 0 0 0 .78-.78m3.06 3.06-1.26-1.26a.55.55 0 0 0-.78.78l1.26 1.26H15.5a.55.55 0 1 0 0 1.1h3a.55.55 0 0 0 .55-.55v-3a.55.55 0 1 0-1.1 0z"
      fill="#FFF"
    />
  </>,
  '0 0 25 25',
);
