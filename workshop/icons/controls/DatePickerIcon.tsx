/*
 * Draws a grey calendar page with a frame, a faint header band, a rule below the band and two
 * binder tabs.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { G, Path, Rect } from '#/icons/vector';

/**
 * Both children inherit the group's grey, while the 0.3 opacity fades the header Rect alone. The
 * frame is hollow because its inner outline runs against its outer one.
 */
export const DatePickerIcon = CreateIcon(
  <G fill="#AAA">
    <Rect x="4" y="4" width="16" height="3.5" opacity="0.3" />
    <Path d="M5 3h14a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2h-14a2 2 0 0 1-2-2v-14a2 2 0 0 1 2-2z m0 1.2a0.8 0.8 0 0 0-0.8 0.8v14a0.8 0.8 0 0 0 0.8 0.8h14a0.8 0.8 0 0 0 0.8-0.8v-14a0.8 0.8 0 0 0-0.8-0.8z m-1 3.3h16v1.2h-16z m3.7-6.5h0a0.7 0.7 0 0 1 0.7 0.7v2.6a0.7 0.7 0 0 1-0.7 0.7h0a0.7 0.7 0 0 1-0.7-0.7v-2.6a0.7 0.7 0 0 1 0.7-0.7z m8.6 0h0a0.7 0.7 0 0 1 0.7 0.7v2.6a0.7 0.7 0 0 1-0.7 0.7h0a0.7 0.7 0 0 1-0.7-0.7v-2.6a0.7 0.7 0 0 1 0.7-0.7z" />
  </G>,
);
