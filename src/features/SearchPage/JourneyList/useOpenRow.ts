import { useLayoutEffect, useRef, useState } from 'react';
import type { FlatList, View } from 'react-native';

/** What still shows of the row above the open one. */
const MARGIN = 24;

const topOf = (view?: View | null) => view?.getBoundingClientRect().top ?? 0;

/**
 * At most one row of the list is open, and the list moves to it: at once where it is open from the start, and smoothly
 * from where it was tapped.
 */
export function useOpenRow<Item>(initialKey?: string) {
  const [openKey, setOpenKey] = useState(initialKey);
  const list = useRef<FlatList<Item>>(null);
  const frame = useRef<View>(null);
  /** Stands above the first row and scrolls along. */
  const start = useRef<View>(null);
  const rows = useRef<Record<string, View | null>>({});
  /** How far below the frame's edge. */
  const tappedAt = useRef<number>(undefined);

  useLayoutEffect(() => {
    const row = openKey && rows.current[openKey];
    if (!row) return;
    const offset = topOf(row) - topOf(start.current);
    const isTapped = tappedAt.current !== undefined;
    if (isTapped) list.current?.scrollToOffset({ offset: offset - (tappedAt.current ?? 0), animated: false });
    list.current?.scrollToOffset({ offset: offset - MARGIN, animated: isTapped });
  }, [openKey]);

  const toggle = (key: string) => {
    tappedAt.current = topOf(rows.current[key]) - topOf(frame.current);
    setOpenKey((current) => (current === key ? undefined : key));
  };
  const keepRow = (key: string, row: View | null) => {
    rows.current[key] = row;
  };
  const topOfRow = (key = '') => (rows.current[key] ? topOf(rows.current[key]) : undefined);
  const isAbove = (top: number) => top <= topOf(frame.current);
  const scrollBy = (distance: number) => {
    const offset = topOf(frame.current) - topOf(start.current) + distance;
    list.current?.scrollToOffset({ offset, animated: false });
  };
  return { list, frame, start, openKey, toggle, keepRow, topOfRow, isAbove, scrollBy };
}
