/*
 * Strokes a white person in a ring; radius 7.35 plus half the 1.3 stroke reaches exactly 8.
 */
import { CreateIcon } from '../CreateIcon';
import { Circle, G, Path } from '../vector';

export const Login = CreateIcon(
  <G fill="none" stroke="#FFF" strokeWidth="1.3">
    <Circle cx="8" cy="8" r="7.35" />
    <Circle cx="8" cy="6.3" r="2.5" />
    <Path d="M3.3 13.5C3.8 11.2 5.6 10 8 10s4.2 1.2 4.7 3.5" />
  </G>,
);
