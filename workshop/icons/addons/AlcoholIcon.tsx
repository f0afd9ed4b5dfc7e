/*
 * Builds an icon component by giving CreateIcon a single path with its own fill colour.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';

/**
 * The shapes are subpaths of one Path, so the one fill covers them all.
 */
export const AlcoholIcon = CreateIcon(
  <Path
    d="M1.85 0h.9a.4.4 0 0 1 .4.4V4a2 2 0 0 0 .73 1.1 2.4 2.4 0 0 1 .72 1.7V13a1 1 0 0 1-1 1H1a1 1 0 0 1-1-1V6.8a2.4 2.4 0 0 1 .73-1.7A2 2 0 0 0 1.44 4V.4a.4.4 0 0 1 .4-.4M8.1 9.97v3.23h1a.4.4 0 1 1 0 .8H6.3a.4.4 0 1 1 0-.8h1V9.97A2.3 2.3 0 0 1 5.4 7.7V5a.4.4 0 0 1 .4-.4h3.8a.4.4 0 0 1 .4.4v2.7a2.3 2.3 0 0 1-1.9 2.26M6.2 7.2h3V5.4h-3zM3.4 8H1.2a.3.3 0 0 0-.3.3v2.4a.3.3 0 0 0 .3.3h2.2a.3.3 0 0 0 .3-.3V8.3a.3.3 0 0 0-.3-.3"
    fill="#F7941D"
  />,
);
