/*
 * Draws a green disc with a tick cut out of it by an outline that runs the other way.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';

export const CheckedInIconV2 = CreateIcon(
  <Path
    d="M0 5a5 5 0 1 1 10 0A5 5 0 1 1 0 5m4.38.85-1.1-1.09a.55.55 0 1 0-.77.78l1.5 1.5a.55.55 0 0 0 .8-.03l2.8-3.14a.55.55 0 1 0-.82-.74z"
    fill="#1CAF5E"
  />,
  '0 0 10 10',
);
