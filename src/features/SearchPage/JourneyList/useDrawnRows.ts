import { useRef, useState } from 'react';
import { useBeforeDrawing, useOnChange } from '#/utils/useOnChange';

const ROWS_AT_ONCE = 10;
/** Leaves time for taps between two batches of rows. */
const PAUSE = 50;

interface Rows {
  /** Within the window; undefined for a row that isn't there. */
  readonly topOf: (index: number) => number | undefined;
  readonly isAbove: (top: number) => boolean;
  readonly scrollBy: (distance: number) => void;
}

/**
 * The first row that is drawn. Those far above the chosen one begin blank, and follow ten at a time: two hundred at once
 * would block the page for a second. What shows stays in its place, however high they turn out.
 */
export function useDrawnRows(chosen: number, { topOf, isAbove, scrollBy }: Rows) {
  const [firstDrawn, setFirstDrawn] = useState(Math.max(chosen - ROWS_AT_ONCE, 0));
  const before = useRef<{ readonly index: number; readonly top: number }>(undefined);

  useOnChange([firstDrawn], () => {
    if (firstDrawn === 0) return;
    const timer = setTimeout(() => {
      const top = topOf(firstDrawn);
      before.current = top === undefined ? undefined : { index: firstDrawn, top };
      setFirstDrawn(Math.max(firstDrawn - ROWS_AT_ONCE, 0));
    }, PAUSE);
    return () => clearTimeout(timer);
  });

  useBeforeDrawing([firstDrawn], () => {
    const held = before.current;
    if (!held || !isAbove(held.top)) return;
    const top = topOf(held.index) ?? held.top;
    if (top !== held.top) scrollBy(top - held.top);
  });

  return firstDrawn;
}
