/*
 * Strokes a waving gold banknote with the edges of two more behind it. The currency mark overrides
 * the group's stroke width of 1 with 0.7 to stay legible.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { G, Path } from '#/icons/vector';

export const TarlaCashIcon = CreateIcon(
  <G fill="none" stroke="#CB9F41" strokeWidth="1" strokeLinecap="round" strokeLinejoin="round">
    <Path d="M1 8.5c2.7-1.8 4.8.9 7.4.2 1.7-.4 2.5-1.5 4-1.7v6.7c-1.5.2-2.3 1.3-4 1.7-2.6.7-4.7-2-7.4-.2zM2.6 6.2V5.4c2.7-1.8 4.8.9 7.4.2 1.7-.4 2.5-1.5 4-1.7v7.6M4.2 3V2.3C6.9.5 9 3.2 11.6 2.5c1.4-.4 2.2-1.2 3.4-1.6v7.8" />
    <Path d="M8 10.6c-.8-.7-2.2-.4-2.1.4.1.9 2.1.6 2.1 1.6 0 .8-1.5.9-2.2.2m1.1-3v4.2" strokeWidth="0.7" />
  </G>,
  '0 0 16 16',
);
