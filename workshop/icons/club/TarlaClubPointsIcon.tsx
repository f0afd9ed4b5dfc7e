/*
 * Draws a white ring holding three tapered strokes that fan out and, below them, the shared
 * aircraft at 0.52 scale.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { aircraft } from '#/icons/shapes';
import { G, Path } from '#/icons/vector';

/**
 * The ring is 1.8 thick (19 - 17.2). Its inner circle runs against the outer one, so the default
 * nonzero fill leaves the middle open.
 */
export const TarlaClubPointsIcon = CreateIcon(
  <G fill="#FFF">
    <Path d="M0 19a19 19 0 1 1 38 0 19 19 0 1 1-38 0z m1.8 0a17.2 17.2 0 1 0 34.4 0 17.2 17.2 0 1 0-34.4 0z m15.6-11.5l3.2 0-0.5 12.5-2.2 0z m-8.4 5.5l2.8-2.2 5 8.7-1 1.3z m13.2 7.8l-1-1.3 5-8.7 2.8 2.2z" />
    <Path d={aircraft} transform="translate(19 27.5) scale(0.52)" />
  </G>,
  '0 0 38 38',
);
