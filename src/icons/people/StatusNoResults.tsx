/*
 * Draws two white clouds in a rounded pane of blue sky, set in a paler frame. The same pane shape
 * is painted and used as the clip, so the clouds end exactly at its edge.
 */
import { CreateIcon } from '../CreateIcon';
import { ClipPath, Defs, G, LinearGradient, Path, Rect, Stop } from '../vector';

/**
 * Spread into both the clip and the painted pane; a change here moves the two together.
 */
const pane = { x: 10, y: 10, width: 56, height: 80, rx: 26 };
/**
 * Reaches to about x 45; the second copy is scaled before it is moved, so it reaches 45.25 * 1.25
 * + 17 = 73.6 and is cut at the pane's right edge, 66.
 */
const cloud = 'M25.5 40a4.75 4.75 0 0 1-.3-9.5 8 8 0 0 1 15.4 0A4.75 4.75 0 0 1 40.5 40z';

export const StatusNoResults = CreateIcon(
  <>
    <Defs>
      <LinearGradient id="StatusNoResults-sky" x1="0" y1="0" x2="1" y2="1">
        <Stop offset="0" stopColor="#4AD2F5" />
        <Stop offset="1" stopColor="#00ABE9" />
      </LinearGradient>
      <ClipPath id="StatusNoResults-pane">
        <Rect {...pane} />
      </ClipPath>
    </Defs>
    <Rect x="0" y="0" width="76" height="100" rx="34" fill="#E6F8FF" />
    <Rect {...pane} fill="url(#StatusNoResults-sky)" />
    <G fill="#FFF" clipPath="url(#StatusNoResults-pane)">
      <Path d={cloud} />
      <Path d={cloud} transform="translate(17 22) scale(1.25)" />
    </G>
  </>,
);
