/*
 * Draws the arrow that the currency and passenger boxes share.
 */
import { DownArrowIcon } from '#/icons';
import { baseStyleGuide } from '#/utils/styleGuide';

export const downArrow = (
  <DownArrowIcon width={12} height={8} viewBox="0 0 10 6" fill={baseStyleGuide.boulderApproxColor} />
);
