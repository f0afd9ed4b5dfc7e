/*
 * Draws a percent sign on a white background. Both outlines of each ring wind the same way, so the
 * even-odd rule is needed to keep the centres open.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path, Rect } from '#/icons/vector';

export const EMI = CreateIcon(
  <>
    <Rect width="100%" height="100%" fill="#fff" />
    <Path
      d="M1.51 12.38l10-11.6a0.65 0.65 0 0 1 0.98 0.84l-10 11.6a0.65 0.65 0 0 1-0.98-0.84z m-0.81-8.58a3.6 2.8 90 1 1 5.6 0 3.6 2.8 90 1 1-5.6 0z m1.2 0a2.4 1.6 90 1 1 3.2 0 2.4 1.6 90 1 1-3.2 0z m5.8 6.4a3.6 2.8 90 1 1 5.6 0 3.6 2.8 90 1 1-5.6 0z m1.2 0a2.4 1.6 90 1 1 3.2 0 2.4 1.6 90 1 1-3.2 0z"
      fillRule="evenodd"
    />
  </>,
);
