/*
 * Draws a magnifier with a cross over an orange page, in back-to-front order. The faint black
 * circle is 1 unit larger and offset by 1, acting as a shadow. The lens fill and rim are separate
 * circles so that only the fill is see-through.
 */
import { CreateIcon } from '../CreateIcon';
import { Circle, Path, Rect } from '../vector';

export const NoSearchIcon = CreateIcon(
  <>
    <Rect x="0" y="0" width="47" height="36" rx="4" fill="#F7941D" />
    <Path d="M6 7h35" stroke="#FFFFFF" strokeWidth="2" strokeLinecap="round" />
    <Circle cx="37" cy="28.5" r="12" fill="#000000" opacity="0.1" />
    <Path d="m44 37.5 7.5 8" stroke="#FFDDB5" strokeWidth="4.5" strokeLinecap="round" />
    <Circle cx="36" cy="27.5" r="11" fill="#F7941D" opacity="0.7" />
    <Circle cx="36" cy="27.5" r="11" fill="none" stroke="#FFDDB5" strokeWidth="2.5" />
    <Path d="m33 24.5 6 6m0-6-6 6" stroke="#FFA638" strokeWidth="2" strokeLinecap="round" />
  </>,
);
