/*
 * Draws a traveller with an orange suitcase in front of a pale disc, as a scalable icon.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, Path, Rect } from '#/icons/vector';

/**
 * Later shapes cover earlier ones, so the disc must stay first. Coordinates belong to the 120 by
 * 120 box given at the end: the disc spans 4 to 116 across and 6 to 118 down.
 */
export const Traveller = CreateIcon(
  <>
    <Circle cx="60" cy="62" r="56" fill="#ffe9cf" />
    <Path d="M88 52v-12h16v12" fill="none" stroke="#33414f" strokeWidth="4" />
    <Rect x="80" y="66" width="32" height="46" rx="5" fill="#f7941d" />
    <Path d="M88 72v34M104 72v34" stroke="#c96f0b" strokeWidth="3" />
    <Path d="M96 66V40" stroke="#33414f" strokeWidth="4" />
    <Path d="M36 76h12l2 38H38zM54 76h12l-2 38H52z" fill="#33414f" />
    <Path d="M34 46q17-10 34 0l1 34H33z" fill="#c30b12" />
    <Path d="M66 48l26-2 1 7-26 5z" fill="#a3080e" />
    <Path d="M34 50l-7 22 6 3 8-18z" fill="#a3080e" />
    <Path d="M46 38h10v8q-5 5-10 0z" fill="#e8a988" />
    <Circle cx="51" cy="28" r="13" fill="#f5c3a5" />
    <Path d="M37 28q-1-17 15-17 14 0 13 14-12 1-17-6-3 8-11 9" fill="#4a2620" />
  </>,
  '0 0 120 120',
);
