/*
 * Draws a white exclamationMark on a red disc; rx of 7.5 turns the 15-unit square into a circle,
 * and scaling by 1.25 takes 12 units to 15.
 */
import { CreateIcon } from '../CreateIcon';
import { exclamationMark } from '../shapes';
import { G, Path, Rect } from '../vector';

export const CheckinReasonAlertIcon = CreateIcon(
  <G fill="none">
    <Rect width="15" height="15" rx="7.5" fill="#C30B12" />
    <Path d={exclamationMark} fill="#FFF" transform="scale(1.25)" />
  </G>,
);
