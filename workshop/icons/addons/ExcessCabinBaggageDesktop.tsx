/*
 * Draws a white wheeled case on a disc of inherited colour. The handle opening and the three slots
 * wind against the body's direction, so the fill leaves them as holes showing the disc.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, Path } from '#/icons/vector';

export const ExcessCabinBaggageDesktop = CreateIcon(
  <>
    <Circle cx="22.5" cy="22.5" r="22.5" />
    <Path
      d="M18.05 17.5v-8a.75.75 0 0 1 .75-.75h7.4a.75.75 0 0 1 .75.75v8h.85a2.2 2.2 0 0 1 2.2 2.2v11.1a2.2 2.2 0 0 1-2.2 2.2H17.2a2.2 2.2 0 0 1-2.2-2.2V19.7a2.2 2.2 0 0 1 2.2-2.2zm1.5 0h5.9v-7.25h-5.9zm.1 4a.65.65 0 1 0-1.3 0V29a.65.65 0 1 0 1.3 0zm3.5 0a.65.65 0 1 0-1.3 0V29a.65.65 0 1 0 1.3 0zm3.5 7.5v-7.5a.65.65 0 1 0-1.3 0V29a.65.65 0 1 0 1.3 0M17 34.7a1.5 1.5 0 1 1 3 0 1.5 1.5 0 1 1-3 0m8 0a1.5 1.5 0 1 1 3 0 1.5 1.5 0 1 1-3 0"
      fill="#FFF"
    />
  </>,
  '0 0 45 45',
);
