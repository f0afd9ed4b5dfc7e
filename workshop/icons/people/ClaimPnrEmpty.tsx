/*
 * Draws a grey ticket with placeholder blocks, a tear line and the shared logo mark. The dashes of
 * the line have no length, so only their round caps show, as dots.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { logoMark } from '#/icons/shapes';
import { G, Path } from '#/icons/vector';

export const ClaimPnrEmpty = CreateIcon(
  <G fill="none">
    <Path d="M3 0h89a9 9 0 0 0 12 8.5v33A9 9 0 0 0 92 50H3a3 3 0 0 1-3-3V3a3 3 0 0 1 3-3z" fill="#E6E6E6" />
    <Path d="M9 10h9v9H9zm12 0h9v9h-9zm12 0h9v9h-9zm12 0h9v9h-9z" fill="#A5A5A5" />
    <Path d="M9 26h45v4H9zm0 8h30v4H9z" fill="#C9C9C9" />
    <Path d="M66 1v48" stroke="#FFF" strokeWidth="2" strokeLinecap="round" strokeDasharray="0 4" />
    <Path d={logoMark} fill="#A5A5A5" transform="translate(72 -10) scale(2)" />
  </G>,
  '0 0 104 50',
);
