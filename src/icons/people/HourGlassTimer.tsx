/*
 * Draws an hourglass in layers: pale glass, slightly darker strips along both sides, then teal
 * caps and sand. The caps span 28 units against the glass's 20 and come later, so they frame its
 * flat ends.
 */
import { CreateIcon } from '../CreateIcon';
import { G, Path, Rect } from '../vector';

export const HourGlassTimer = CreateIcon(
  <>
    <Path d="M4 4h20v9c0 5.5-7.5 7.5-7.5 12S24 31.5 24 37v9H4v-9c0-5.5 7.5-7.5 7.5-12S4 18.5 4 13z" fill="#E5FFF1" />
    <Path
      d="M4 4h2.5v9c0 5.5 6.5 7.5 6.5 12s-6.5 6.5-6.5 12v9H4v-9c0-5.5 7.5-7.5 7.5-12S4 18.5 4 13zm20 0h-2.5v9c0 5.5-6.5 7.5-6.5 12s6.5 6.5 6.5 12v9H24v-9c0-5.5-7.5-7.5-7.5-12S24 18.5 24 13z"
      fill="#DAFCEA"
    />
    <G fill="#00BD9C">
      <Rect x="0" y="0" width="28" height="4" rx="2" />
      <Rect x="0" y="46" width="28" height="4" rx="2" />
      <Path d="M7.8 12.5h12.4c0 4-5.7 6.5-5.7 11h-1c0-4.5-5.7-7-5.7-11M13.5 23h1v15h-1zM7 46c0-4.5 3.5-8 7-8s7 3.5 7 8z" />
    </G>
  </>,
);
