/*
 * Strokes a dark red cross, centred on 7,7, over a white disc that lets the background through.
 */
import { CreateIcon } from '../CreateIcon';
import { Circle, Path } from '../vector';

export const CancelReturnDate = CreateIcon(
  <>
    <Circle cx="7" cy="7" r="7" fill="#FFF" opacity="0.464" />
    <Path d="m4.5 4.5 5 5m0-5-5 5" stroke="#A0050B" strokeWidth="1.5" strokeLinecap="round" />
  </>,
);
