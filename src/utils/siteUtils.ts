/**
 * Picks the layout for a width: desktop begins at 1024, and the maximum width moves in steps.
 */
const DESKTOP_WIDTH = 1024;
const WIDE_DESKTOP_WIDTH = 1140;
/** Of forms and texts, and of everything in the phone layout. */
export const MOBILE_MAX_WIDTH = 768;

type WithWidth = { readonly width: number };

const isDesktopDims = ({ width }: WithWidth) => width >= DESKTOP_WIDTH;

/**
 * A width of 1100 gives 1024, and 500 gives 768: the result can exceed the width itself.
 */
function calcMaxWidth({ width }: WithWidth) {
  if (width >= WIDE_DESKTOP_WIDTH) return WIDE_DESKTOP_WIDTH;
  return width >= DESKTOP_WIDTH ? DESKTOP_WIDTH : MOBILE_MAX_WIDTH;
}

/**
 * Only an explicit true turns desktop off; a missing flag leaves it on.
 */
const renderDesktopComponent = (
  dims: { readonly isDesktop: boolean },
  featureConfig: { readonly disableDesktop?: boolean },
) => dims.isDesktop && featureConfig.disableDesktop !== true;

export const siteUtils = { isDesktopDims, calcMaxWidth, renderDesktopComponent };
