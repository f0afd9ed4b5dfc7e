/*
 * Draws a red speech-bubble outline, round except for its bottom left corner, around a slanted
 * letter i on a pale grey background.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { G, Path, Rect } from '#/icons/vector';

export const CheckinInfoIcon = CreateIcon(
  <G fill="none">
    <Rect width="100%" height="100%" fill="#F7F7F7" />
    <Path
      d="M10 0a10 10 0 1 1 0 20h-8.5a1.5 1.5 0 0 1-1.5-1.5v-8.5a10 10 0 0 1 10-10z m0 1.5a8.5 8.5 0 0 0-8.5 8.5v8.5h8.5a8.5 8.5 0 0 0 0-17z m0 4.2a1.2 1.2 0 1 1 2.4 0 1.2 1.2 0 1 1-2.4 0z m1.57 3.52l-1.4 5.6a0.9 0.9 0 0 1-1.74-0.44l1.4-5.6a0.9 0.9 0 0 1 1.74 0.44z"
      fill="#C30B12"
    />
  </G>,
);
