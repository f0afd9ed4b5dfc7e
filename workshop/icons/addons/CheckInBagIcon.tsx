/*
 * Overlays the shared SmallCase with a small orange tag tilted about 30 degrees; the tag comes
 * after the case because later elements paint on top.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';
import { SmallCase } from '../frames';

export const CheckInBagIcon = CreateIcon(
  <>
    <SmallCase />
    <Path
      d="M12.53 4.7l1.74 1a1 1 0 0 1 0.36 1.37l-2.2 3.81a1 1 0 0 1-1.36 0.36l-1.74-1a1 1 0 0 1-0.36-1.36l2.2-3.81a1 1 0 0 1 1.36-0.37z m-1.13 3.96a2 2 0 0 0 2.73-0.73l-1.2 2.08a2 2 0 0 0-0.73-2.73h0a2 2 0 0 0-2.73 0.73l1.2-2.08a2 2 0 0 0 0.73 2.73z m3.19-4.62l-1 1.73a0.45 0.45 0 0 1-0.78-0.45l1-1.73a0.45 0.45 0 0 1 0.78 0.45z"
      fill="#F7941D"
    />
  </>,
  '0 0 21 18',
);
