/*
 * Draws a grey suitcase with straps and two tilted stickers, painted from back to front. The
 * handle comes first so that the body hides its lower ends, and the darker strap patches come
 * after the straps they shade.
 */
import { CreateIcon } from '../CreateIcon';
import { G, Path, Rect } from '../vector';

/**
 * The straps mirror each other in the 67-unit width: the left one ends at 18 and the right one
 * starts at 67 - 18 = 49. The lower band repeats the body's 6-unit corners so that it does not
 * stick out.
 */
export const NoTripIcon = CreateIcon(
  <>
    <Path d="M24.5 11V5a3 3 0 0 1 3-3h12a3 3 0 0 1 3 3v6" fill="none" stroke="#3C3C47" strokeWidth="4" />
    <Rect x="21" y="9" width="7" height="4" rx="1" fill="#202026" />
    <Rect x="39" y="9" width="7" height="4" rx="1" fill="#202026" />
    <Rect x="0" y="12" width="67" height="48" rx="6" fill="#C0C0C0" />
    <Path d="M0 53h67v1a6 6 0 0 1-6 6H6a6 6 0 0 1-6-6z" fill="#A5A5A5" />
    <G fill="#989898">
      <Rect x="12" y="12" width="6" height="48" />
      <Rect x="49" y="12" width="6" height="48" />
    </G>
    <G fill="#888">
      <Rect x="12" y="12" width="6" height="5" />
      <Rect x="49" y="12" width="6" height="5" />
      <Rect x="12" y="53" width="6" height="7" />
      <Rect x="49" y="53" width="6" height="7" />
    </G>
    <G fill="#A5A5A5">
      <Path d="m22.14 21.43 9.65-2.59a1 1 0 0 1 1.23.7l1.55 5.8a1 1 0 0 1-.7 1.23l-9.66 2.59a1 1 0 0 1-1.23-.7l-1.55-5.8a1 1 0 0 1 .7-1.23" />
      <Path d="m34.94 35.05 9.78 2.08a1 1 0 0 1 .77 1.18l-1.25 5.87a1 1 0 0 1-1.18.77l-9.78-2.08a1 1 0 0 1-.77-1.18l1.25-5.87a1 1 0 0 1 1.18-.77" />
    </G>
    <G fill="#FFF">
      <Rect x="39" y="21" width="3" height="3" />
      <Rect x="24" y="36" width="3" height="3" />
      <Rect x="24" y="44" width="3" height="3" />
    </G>
  </>,
);
