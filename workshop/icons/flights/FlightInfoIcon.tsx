/*
 * Draws an orange aircraft, turned 45 degrees clockwise, over a cream disc of radius 15 that fills
 * the canvas.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { aircraft } from '#/icons/shapes';
import { Circle, G, Path } from '#/icons/vector';

export const FlightInfoIcon = CreateIcon(
  <G fill="none">
    <Circle cx="15" cy="15" r="15" fill="#FFEBD4" />
    <Path d={aircraft} fill="#F7941D" transform="translate(16 14) rotate(45) scale(0.84)" />
  </G>,
  '0 0 30 30',
);
