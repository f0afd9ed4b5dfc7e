/*
 * Adds two orange vertical straps, each 1.5 wide, over the shared SmallCase frame.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';
import { SmallCase } from '../frames';

export const CabinBagIcon = CreateIcon(
  <>
    <SmallCase />
    <Path d="M5.6 5.4h1.5v11.2h-1.5z m8.3 0h1.5v11.2h-1.5z" fill="#F7941D" />
  </>,
  '0 0 21 18',
);
