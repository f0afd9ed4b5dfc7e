/*
 * Draws a white exclamation mark on a red disc, which is a 15-unit square with a corner radius of
 * half its side.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { G, Path, Rect } from '#/icons/vector';
import { exclamationMark } from '../shapes';

/**
 * Scaling by 1.25 fits the mark to this disc: the same path sits unscaled on a 12-unit disc in
 * UpgradeInfoIcon, and 12 x 1.25 = 15.
 */
export const CheckinReasonAlertIcon = CreateIcon(
  <G fill="none">
    <Rect width="15" height="15" rx="7.5" fill="#C30B12" />
    <Path d={exclamationMark} fill="#FFF" transform="scale(1.25)" />
  </G>,
);
