/*
 * Draws a normal seat in light grey strokes, with only its back filled. The strokes span 13 units;
 * narrowed to 12.26 and moved by 0.37, they keep equal room on both sides.
 */
import { CreateIcon } from '../CreateIcon';
import { G, Path } from '../vector';

export const SmallNormalUnavailableSeat = CreateIcon(
  <G
    fill="none"
    stroke="#CECECE"
    strokeLinecap="round"
    strokeLinejoin="round"
    transform="translate(0.37 0) scale(0.943 1)"
  >
    <Path d="M3 8.7V3.5a3 3 0 0 1 3-3h1a3 3 0 0 1 3 3v5.2z" fill="#E5E5E5" />
    <Path d="M.5 5.8v3.7a2 2 0 0 0 2 2h8a2 2 0 0 0 2-2V5.8" />
  </G>,
);
