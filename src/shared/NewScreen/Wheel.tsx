/*
 * Draws the prize wheel as a static vector picture of 360 by 220, with confetti around it, a stand
 * below and a pointer on top. Later shapes paint over earlier ones, so the order matters: the
 * wheel hides the top of its stand, and the pointer overlaps the rim.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, G, Path } from '#/icons/vector';

/**
 * The dots are strokes of length .01 whose round caps give them their size. The group's origin is
 * the hub, so each of the eight sectors starts at `0 0` and spans 45 degrees; 84 × cos 45° gives
 * the 59.4 in their corners.
 */
export const Wheel = CreateIcon(
  <>
    <Path
      d="M24 40h.01M60 150h.01M330 60h.01M300 170h.01M44 100h.01M318 118h.01"
      stroke="#ffcf06"
      strokeWidth="9"
      strokeLinecap="round"
    />
    <Path
      d="m40 66 12 5-10 7zm16-38 9 8-11 3zm250-4 10 6-10 6zm24 60 9 9-12 2zM30 176l12-3-5 11zm284-30 11 4-9 7z"
      fill="#f7941d"
    />
    <Path d="m62 92 10-6 1 11zm-32 42 11-1-5 10zm276-44 4-11 7 9zm20 112 8-9 4 11z" fill="#1a8f9c" />
    <Path d="M152 196h56l14 24h-84z" fill="#5b0a0c" />
    <G transform="translate(180 112)">
      <Circle r="102" fill="#f7941d" />
      <Path d="M0 0 0.0 -84.0A84 84 0 0 1 59.4 -59.4zM0 0 -84.0 0.0A84 84 0 0 1 -59.4 -59.4z" fill="#c30b12" />
      <Path d="M0 0 59.4 -59.4A84 84 0 0 1 84.0 0.0zM0 0 -59.4 59.4A84 84 0 0 1 -84.0 0.0z" fill="#fff4e3" />
      <Path d="M0 0 84.0 0.0A84 84 0 0 1 59.4 59.4z" fill="#1f7a4d" />
      <Path d="M0 0 59.4 59.4A84 84 0 0 1 0.0 84.0zM0 0 -59.4 -59.4A84 84 0 0 1 -0.0 -84.0z" fill="#1a8f9c" />
      <Path d="M0 0 0.0 84.0A84 84 0 0 1 -59.4 59.4z" fill="#ffcf06" />
      <Path
        d="M95 0h.01M82 47h.01M48 82h.01M0 95h.01M-47 82h.01M-82 47h.01M-95 0h.01M-82 -48h.01M-48 -82h.01M-0 -95h.01M48 -82h.01M82 -48h.01"
        stroke="#fff"
        strokeWidth="7"
        strokeLinecap="round"
      />
      <Circle r="18" fill="#fff" />
      <Path d="m0-11 3.2 6.7 7.3 1-5.3 5.1 1.3 7.3L0 5.6-6.5 9.1l1.3-7.3-5.3-5.1 7.3-1z" fill="#c30b12" />
    </G>
    <Path d="M166 2h28l-14 30z" fill="#fff" />
  </>,
  '0 0 360 220',
);
