/*
 * Draws a wide card scene and small square pictures of 60 by 60 units. The shared seat and
 * aeroplane are scaled down far enough to fit each one.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, Ellipse, G, Path, Rect } from '#/icons/vector';
import { Aeroplane, Seat } from './shapes';
/**
 * Both cards turn about 290 90, near the front card's middle, and are then shifted by 18 4. They
 * reach beyond the right edge at 358, while everything left of x 198 is plain background.
 */
export const ClubCardPicture = CreateIcon(
  <>
    <Rect width="358" height="170" fill="#ffe9cf" />
    <Circle cx="318" cy="150" r="120" fill="#ffd9a8" />
    <G transform="translate(18 4) rotate(-14 290 90)">
      <Rect x="226" y="52" width="150" height="94" rx="10" fill="#810005" />
      <Rect x="216" y="42" width="150" height="94" rx="10" fill="#ffcf06" />
      <Path d="M216 66h150v14H216z" fill="#f7941d" />
      <Rect x="228" y="90" width="22" height="16" rx="3" fill="#fff4e3" />
      <Path d="M228 116h60v5h-60z" fill="#a86a00" />
      <G transform="translate(296 104) scale(.14)">
        <Aeroplane fill="#c30b12" />
      </G>
    </G>
  </>,
  '0 0 358 170',
);

/**
 * The corner arcs bulge outwards, the two side arcs have the opposite sweep flag and bite inwards
 * as notches.
 */
export const VoucherPicture = CreateIcon(
  <>
    <Path
      d="M6 14h48a4 4 0 0 1 4 4v7a5 5 0 0 0 0 10v7a4 4 0 0 1-4 4H6a4 4 0 0 1-4-4v-7a5 5 0 0 0 0-10v-7a4 4 0 0 1 4-4"
      fill="#c30b12"
    />
    <Path d="M41 17v27" stroke="#fff" strokeWidth="2" strokeDasharray="3 3" />
    <G transform="translate(9 31) scale(.075)">
      <Aeroplane fill="#fff" />
    </G>
    <Path d="M47 22h4v16h-4z" fill="#ffcf06" />
  </>,
  '0 0 60 60',
);

/**
 * Each lying coin is a rim and then its face; the lower coin goes first so that the upper one
 * overlaps it.
 */
export const PointsPicture = CreateIcon(
  <>
    <Path d="M8 40h28v9a14 6 0 0 1-28 0z" fill="#d98a12" />
    <Ellipse cx="22" cy="40" rx="14" ry="6" fill="#ffcf06" />
    <Path d="M8 29h28v6a14 6 0 0 1-28 0z" fill="#d98a12" />
    <Ellipse cx="22" cy="29" rx="14" ry="6" fill="#ffcf06" />
    <Circle cx="39" cy="22" r="17" fill="#f7941d" />
    <Circle cx="39" cy="22" r="13" fill="#ffcf06" />
    <Path d="m39 12 3 6.2 6.8.9-5 4.8 1.2 6.7-6-3.2-6 3.2 1.2-6.7-5-4.8 6.8-.9z" fill="#c30b12" />
  </>,
  '0 0 60 60',
);

/**
 * Scaled by .14, the seat ends near y 56, inside the 60 units.
 */
export const UpgradePicture = CreateIcon(
  <>
    <G transform="translate(6 8) scale(.14)">
      <Seat fill="#c30b12" />
    </G>
    <Circle cx="45" cy="18" r="13" fill="#f7941d" />
    <Path d="M45 9l8 9h-5v8h-6v-8h-5z" fill="#fff" />
  </>,
  '0 0 60 60',
);
