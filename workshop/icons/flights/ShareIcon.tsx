/*
 * Draws an upward arrow rising out of a box, in red lines on a pale grey background. The box
 * outline is left unclosed at the top to make room for the arrow.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { G, Path, Rect } from '#/icons/vector';

export const ShareIcon = CreateIcon(
  <G fill="none">
    <Rect width="100%" height="100%" fill="#F7F7F7" />
    <Path
      d="M5 7.7H2.8A1.8 1.8 0 0 0 1 9.5v7.7A1.8 1.8 0 0 0 2.8 19h10.4a1.8 1.8 0 0 0 1.8-1.8V9.5a1.8 1.8 0 0 0-1.8-1.8H11M8 13V1.2M4.7 4.4 8 1.2l3.3 3.2"
      fill="none"
      stroke="#C30B12"
      strokeWidth="1.4"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </G>,
);
