/*
 * Draws a grey coupon on a disc, with a white percent sign made of two rings and a slanted line.
 * The inner group gives all three their stroke.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { coupon, couponEnd } from '#/icons/people/shapes';
import { Circle, G, Path } from '#/icons/vector';

export const NoVouchersWeb = CreateIcon(
  <G fill="none">
    <Circle cx="40" cy="40" r="40" fill="#E2E2E2" />
    <Path d={coupon} fill="#A2A2A2" />
    <Path d={couponEnd} fill="#929292" />
    <G fill="none" stroke="#FFF" strokeWidth="3">
      <Circle cx="43" cy="49" r="3.5" />
      <Circle cx="54" cy="60" r="3.5" />
      <Path d="m55.5 47.5-14 14" strokeLinecap="round" />
    </G>
  </G>,
  '0 0 80 80',
);
