/*
 * Draws two aeroplane scenes on the ground, both in the view box -36 2 356 150. It shows x from
 * -36 to 320 and y from 2 to 152, while the backgrounds run down to 170, so the lowest 18 units
 * lie outside the view.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, Path } from '#/icons/vector';

/**
 * The boxes in the hold end at y 78, the sill of the dark opening, and those on the trolley at
 * 124, its deck. The ramp joins the sill to the ground at 138.
 */
export const CargoPicture = CreateIcon(
  <>
    <Path d="M-36 0h356v170H-36z" fill="#d9eef3" />
    <Path d="M-36 138h356v32H-36z" fill="#a9d3dc" />
    <Path d="M-36 14h186q58 0 86 34 10 14-8 22-18 8-60 8H-36z" fill="#fff" />
    <Path d="M-36 62h272q-2 5-8 8-18 8-60 8H-36z" fill="#c30b12" />
    <Path d="M190 28q14 4 24 14h-24z" fill="#33414f" />
    <Path d="M30 26h66v52H30z" fill="#33414f" />
    <Path d="M30 26h66V6H36z" fill="#c3ccd4" />
    <Path d="M36 54h24v24H36z" fill="#d98a12" />
    <Path d="M64 46h26v32H64z" fill="#f7941d" />
    <Path d="m28 78-44 60H0l40-60z" fill="#8a9aa8" />
    <Path d="M118 124h108v7H118zm108-36h6v43h-6z" fill="#33414f" />
    <Circle cx="134" cy="137" r="8" fill="#33414f" />
    <Circle cx="212" cy="137" r="8" fill="#33414f" />
    <Path d="M124 88h42v36h-42z" fill="#f7941d" />
    <Path d="M141 88h8v13h-8z" fill="#ffcf06" />
    <Path d="M172 98h38v26h-38z" fill="#d98a12" />
    <Path d="M187 98h8v10h-8z" fill="#ffcf06" />
  </>,
  '-36 2 356 150',
);

/**
 * The tail is painted before the body, which hides its foot. The stairs end at y 136, where the
 * carpet begins, so a change to one has to be carried over to the other.
 */
export const CharterPicture = CreateIcon(
  <>
    <Path d="M-36 0h356v170H-36z" fill="#ffe3dc" />
    <Circle cx="216" cy="58" r="34" fill="#ffcf06" />
    <Path d="M-36 132h356v38H-36z" fill="#f2bfb2" />
    <Path d="m30 34 24-2 30 42-36 4z" fill="#c30b12" />
    <Path d="M22 30h44v7H28z" fill="#810005" />
    <Path d="M40 74q30-8 70-8h70q44 0 66 22 6 8-8 12-24 8-60 8H104q-50 0-64-34" fill="#fff" />
    <Path d="M52 94h196q-2 4-10 6-24 8-60 8H104q-36 0-52-14" fill="#c30b12" />
    <Path d="M204 72q20 4 30 12h-26z" fill="#33414f" />
    <Path d="M78 58h38a9 9 0 0 1 0 18H82q-8-8-4-18" fill="#c3ccd4" />
    <Path d="M118 78h8v9h-8zm14 0h8v9h-8zm14 0h8v9h-8zm14 0h8v9h-8z" fill="#33414f" />
    <Path d="M178 74h14v30h-14z" fill="#33414f" />
    <Path d="m178 104-18 32h14l18-32z" fill="#8a9aa8" />
    <Path d="M108 98h44l-46 22H82z" fill="#dfe5ea" />
    <Path d="M100 108h4v18h-4zm112-2h4v20h-4z" fill="#33414f" />
    <Circle cx="102" cy="128" r="6" fill="#33414f" />
    <Circle cx="214" cy="128" r="6" fill="#33414f" />
    <Path d="M156 136h22l14 34h-64z" fill="#c30b12" />
  </>,
  '-36 2 356 150',
);
