/*
 * Builds the insurance card's icons from single path strings. The calls to draw run once, when the
 * module loads, so the resulting components keep their identity between renders.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';
import { baseStyleGuide } from '#/utils/styleGuide';

/**
 * All paths share one 24 by 24 grid and one colour. With the even-odd rule a shape drawn inside
 * another becomes a hole: the cross in Medicine and the tick in Shield are cut out of their
 * outlines, and a nonzero fill could paint them over.
 */
const draw = (d: string) =>
  CreateIcon(<Path d={d} fill={baseStyleGuide.orangeTextColor} fillRule="evenodd" />, '0 0 24 24');

export const Medicine = draw(
  'M4 3h16a1 1 0 0 1 1 1v16a1 1 0 0 1-1 1H4a1 1 0 0 1-1-1V4a1 1 0 0 1 1-1m6 4v3H7v4h3v3h4v-3h3v-4h-3V7z',
);
export const Family = draw(
  'M8 4a3 3 0 1 1 0 6 3 3 0 0 1 0-6m8 1a2.5 2.5 0 1 1 0 5 2.5 2.5 0 0 1 0-5M2 20v-4a4 4 0 0 1 4-4h4a4 4 0 0 1 4 4v4zm14 0v-4a5 5 0 0 0-1.2-3.3 5 5 0 0 1 1.2-.2h1a4 4 0 0 1 5 3.500v4z',
);
export const Concierge = draw('M11 4h2v2.070A8 8 0 0 1 20 14v1H4v-1a8 8 0 0 1 7-7.930zM3 17h18v2H3z');
export const Suitcase = draw(
  'M9 3h6a1 1 0 0 1 1 1v3h3a1 1 0 0 1 1 1v11a1 1 0 0 1-1 1H5a1 1 0 0 1-1-1V8a1 1 0 0 1 1-1h3V4a1 1 0 0 1 1-1m1 2v2h4V5z',
);
export const Clock = draw('M12 3a9 9 0 1 1 0 18 9 9 0 0 1 0-18m-1 4v6l4.5 2.7 1-1.6-3.5-2.100V7z');
export const Car = draw(
  'M7.5 5h9a1 1 0 0 1 1 .7L19 10h1a1 1 0 0 1 1 1v8h-3v-2H6v2H3v-8a1 1 0 0 1 1-1h1l1.5-4.300a1 1 0 0 1 1-.7m.700 2-1 3h9.600l-1-3zM7 12.500a1.25 1.25 0 1 0 0 2.5 1.25 1.25 0 0 0 0-2.500m10 0a1.25 1.25 0 1 0 0 2.5 1.25 1.25 0 0 0 0-2.5',
);
export const Bed = draw('M2 5h2v8h7V8h7a4 4 0 0 1 4 4v7h-2v-3H4v3H2zm5.5 2a2.5 2.5 0 1 1 0 5 2.5 2.5 0 0 1 0-5');
export const Shield = draw(
  'M12 2l8 3v6c0 5-3.4 9.3-8 11-4.6-1.7-8-6-8-11V5zm-1.1 14 6-6-1.4-1.4-4.6 4.6-2.3-2.3L7.2 12.300z',
);
