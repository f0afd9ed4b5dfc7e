/*
 * Draws a white downward arrow above a flat bar.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';

export const DownloadPassIcon = CreateIcon(
  <Path d="M3.7 0h3.6v4.8h3.2l-5 5.2-5-5.2h3.2z m-3.7 11.8h11v2h-11z" fill="#FFF" />,
);
