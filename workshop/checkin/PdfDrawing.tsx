import { CreateIcon } from '#/icons/CreateIcon';
import { Path, Rect } from '#/icons/vector';

/** A printed page. */
export const PdfDrawing = CreateIcon(
  <>
    <Path d="M3 0h17l10 10v22a3 3 0 0 1-3 3H3a3 3 0 0 1-3-3V3a3 3 0 0 1 3-3z" fill="#FFF" />
    <Path d="M20 0l10 10h-8a2 2 0 0 1-2-2z" fill="#C9C9C9" />
    <Rect x="5" y="15" width="20" height="3" fill="#C50B17" />
    <Rect x="5" y="21" width="20" height="2" fill="#9A9A9A" />
    <Rect x="5" y="26" width="13" height="2" fill="#9A9A9A" />
  </>,
  '0 0 30 35',
);
