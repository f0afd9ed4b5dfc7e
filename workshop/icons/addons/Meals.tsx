/*
 * Puts a bowl and spoon over a white rectangle that covers the whole viewport, giving the icon an
 * opaque background. The bowl path inherits its fill.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path, Rect } from '#/icons/vector';

export const Meals = CreateIcon(
  <>
    <Rect width="100%" height="100%" fill="#fff" />
    <Path d="m11 2.93-2.58 2.5-.09.07H14a7 7 0 0 1-1.04 3.81 5.5 5.5 0 0 1-2.46 2.09v.6h-7v-.6a5.5 5.5 0 0 1-2.46-2.09A7 7 0 0 1 0 5.5h7.67a.6.6 0 0 1-.09-.93l2.75-2.67a2 2 0 0 1 .62-1.25 2 2 0 0 1 1.49-.61.9.9 0 0 1 .82.83 2 2 0 0 1-.61 1.48 2 2 0 0 1-1.49.61zM2.43 7.17a.45.45 0 1 0-.86.26 5 5 0 0 0 2.3 2.96.45.45 0 1 0 .46-.78 4 4 0 0 1-1.9-2.44" />
  </>,
);
