/*
 * Draws a seat from the side as one red path. Each part starts relative to the start of the part
 * before, so moving one moves those after it.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';

export const TarlaMaxSeatIcon = CreateIcon(
  <Path
    d="M3.64 1.57l2.3 8.2a1.6 1.6 0 0 1-3.08 0.86l-2.3-8.2a1.6 1.6 0 0 1 3.08-0.86z m0.96 7.83l7 0a1.4 1.4 0 0 1 0 2.8l-7 0a1.4 1.4 0 0 1 0-2.8z m1.6-3.15l5 0a0.65 0.65 0 0 1 0 1.3l-5 0a0.65 0.65 0 0 1 0-1.3z m1.1 5.75h1.8v5h-1.8z m-2.4 4.5h6.6a0.7 0.7 0 0 1 0.7 0.7v0a0.7 0.7 0 0 1-0.7 0.7h-6.6a0.7 0.7 0 0 1-0.7-0.7v0a0.7 0.7 0 0 1 0.7-0.7z"
    fill="#C30B12"
  />,
);
