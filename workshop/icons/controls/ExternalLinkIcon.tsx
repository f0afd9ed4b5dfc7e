/*
 * Draws an arrow leaving through the top right corner of an open rounded box. The Path sets no
 * fill, so it takes the colour it inherits.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';

export const ExternalLinkIcon = CreateIcon(
  <Path d="M10.8 2.05 5.82 7.02a.6.6 0 1 1-.84-.84L9.95 1.2H7.7a.6.6 0 0 1 0-1.2h3.7a.6.6 0 0 1 .6.6v3.7a.6.6 0 0 1-1.2 0zm-8.2.45a1.4 1.4 0 0 0-1.4 1.4v5.5a1.4 1.4 0 0 0 1.4 1.4h5.5a1.4 1.4 0 0 0 1.4-1.4V6.8a.6.6 0 0 1 1.2 0v2.6A2.6 2.6 0 0 1 8.1 12H2.6A2.6 2.6 0 0 1 0 9.4V3.9a2.6 2.6 0 0 1 2.6-2.6h2.6a.6.6 0 0 1 0 1.2z" />,
);
