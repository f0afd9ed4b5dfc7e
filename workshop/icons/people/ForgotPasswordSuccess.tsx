/*
 * Draws a green tick inside a ring. The tick is stroked twice, first 7 wide in white and then 4
 * wide in green, which leaves a white outline.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, G, Path } from '#/icons/vector';

export const ForgotPasswordSuccess = CreateIcon(
  <G fill="none">
    <Circle cx="25" cy="25" r="24" stroke="#38C172" strokeWidth="2" />
    <Path d="M8 27c7-9 27-9 34 0-7 9-27 9-34 0z" fill="#E3FCEC" />
    <Path d="m15.5 25.5 6.8 6.8 13-15.3" stroke="#FFF" strokeWidth="7" />
    <Path
      d="m15.5 25.5 6.8 6.8 13-15.3"
      stroke="#38C172"
      strokeWidth="4"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </G>,
  '0 0 50 50',
);
