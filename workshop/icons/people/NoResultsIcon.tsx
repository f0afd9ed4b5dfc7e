/*
 * Draws a magnifying glass over four pale bars, which it partly hides because it is painted after
 * them. The handle is one line stroked twice, 12 wide and then 7.5, so a darker edge of 2.25
 * remains on each side. Shapes without a stroke colour of their own, such as the bars, get no
 * outline.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, G, Path } from '#/icons/vector';

export const NoResultsIcon = CreateIcon(
  <G fill="none" strokeLinecap="round" strokeLinejoin="round" strokeWidth="2.379">
    <Path
      d="M27 8h76a7 7 0 0 1 7 7v0a7 7 0 0 1-7 7h-76a7 7 0 0 1-7-7v0a7 7 0 0 1 7-7z m-19 18h124a8 8 0 0 1 8 8v0a8 8 0 0 1-8 8h-124a8 8 0 0 1-8-8v0a8 8 0 0 1 8-8z m27.5 20h113a7.5 7.5 0 0 1 7.5 7.5v0a7.5 7.5 0 0 1-7.5 7.5h-113a7.5 7.5 0 0 1-7.5-7.5v0a7.5 7.5 0 0 1 7.5-7.5z m-14.5 19h70a7 7 0 0 1 7 7v0a7 7 0 0 1-7 7h-70a7 7 0 0 1-7-7v0a7 7 0 0 1 7-7z"
      fill="#FFF5EA"
    />
    <Path d="m103 58 23 17" stroke="#F7941D" strokeWidth="12" />
    <Path d="m103 58 23 17" stroke="#FFE0BB" strokeWidth="7.5" />
    <Path d="m108 59.5 12 9" stroke="#FFF" />
    <Circle cx="79" cy="36" r="32" fill="#F3F7FF" stroke="#F7941D" />
    <Circle cx="79" cy="36" r="24" fill="#FFF" />
    <Path d="M103 36a24 24 0 0 1-41 17m-5-8a24 24 0 0 1 12-31m8-2a24 24 0 0 1 24 12" stroke="#F7941D" />
    <Path d="M64 36a15 15 0 0 1 13-15M8 34h14m6 0h4m100 19h12m6 0h3M36 72h10" stroke="#FFC177" />
  </G>,
);
