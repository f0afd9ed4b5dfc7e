/*
 * Draws a head and shoulders in translucent black on a grey disc; the lower edge repeats the
 * disc's 12.5 radius to follow its rim.
 */
import { CreateIcon } from '../CreateIcon';
import { Circle, Path } from '../vector';

export const NoAdultIcon = CreateIcon(
  <>
    <Circle cx="12.5" cy="12.5" r="12.5" fill="#D8D8D8" />
    <Path
      d="M21.3 21.38a12.5 12.5 0 0 1-17.6 0A7.2 7.2 0 0 1 7 17.6a11.4 11.4 0 0 1 5.5-1.21 11.4 11.4 0 0 1 5.5 1.2 7.2 7.2 0 0 1 3.3 3.78M7.7 9.8a4.8 4.8 0 1 1 9.6 0 4.8 4.8 0 1 1-9.6 0"
      fill="#000"
      fillOpacity="0.3"
    />
  </>,
  '0 0 25 25',
);
