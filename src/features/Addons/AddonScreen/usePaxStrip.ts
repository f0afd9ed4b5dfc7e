import { useRef, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { useLocation } from 'react-router';
import type { AppState } from '#/features/App/model/appState';
import { EMPTY } from '#/utils/empty';
import { useBeforeDrawing } from '#/utils/useOnChange';
import { useOnOpening } from '#/utils/useOnOpening';
import {
  cursorAt,
  findNext,
  findSelected,
  type PaxCursor,
  type PaxStripEntry,
  type PaxStripSegment,
  tabKey,
} from '../model/paxStrip';
import type { AddonsState } from '../model/types';

/** What a card's "Edit" hands to the screen that it opens: whom, and on which flight. */
export interface EditedPlace {
  /** Tells one opening from the next: a sheet over the screen has an entry of its own in the history. */
  readonly openedAt?: number;
  readonly data?: { readonly currentSegmentKey: string; readonly currentLegKey?: string; readonly paxKey: string };
}

const startOf = ({ data }: EditedPlace): PaxCursor | undefined => data && { tab: tabKey(data), passenger: data.paxKey };

/**
 * For whom an add-on screen chooses. It remembers two keys; everything else is read from the tabs, which `readTabs`
 * works out afresh from the state, so that nothing shown is ever old.
 */
export function usePaxStrip<Entry extends PaxStripEntry>(
  readTabs: (addons: AddonsState) => readonly PaxStripSegment<Entry>[],
) {
  const store = useStore<AppState>();
  const tabs = readTabs(useSelector(({ addons }: AppState) => addons));
  const opening: EditedPlace = useLocation().state ?? EMPTY;
  const [cursor, setCursor] = useState(startOf(opening));
  /** The cursor for taps, which may come before the next drawing. */
  const latest = useRef(cursor);
  const pendingMove = useRef<ReturnType<typeof setTimeout>>(undefined);

  const stay = () => clearTimeout(pendingMove.current);
  useOnOpening(() => stay);

  const select = (next: PaxCursor) => {
    stay();
    latest.current = next;
    setCursor(next);
  };

  /** The screen may be opened again for somebody else: whoever still lacks something. */
  useBeforeDrawing([opening.openedAt], () => {
    const start = startOf(opening);
    if (start) select(start);
  });

  const readAll = () => readTabs(store.getState().addons);

  const moveOn = () => {
    const current = readAll();
    const selected = findSelected(current, latest.current);
    const next = selected && findNext(current, selected);
    if (next) select(next);
  };

  return {
    tabs,
    selected: findSelected(tabs, cursor),
    /** Who is chosen for at this moment. Every tap on a choice asks for it, which also ends a pending move. */
    readSelected: () => {
      stay();
      return findSelected(readAll(), latest.current);
    },
    onSelected: (_index: number, { key }: PaxStripEntry) => {
      const selected = findSelected(readAll(), latest.current);
      if (selected) select({ tab: tabKey(selected), passenger: key });
    },
    onSegmentSelection: (tab: PaxStripSegment) => select(cursorAt(tab)),
    /** Goes on to the next passenger, at once or after so many milliseconds. */
    moveSelectionToNextPassenger: (delay?: number) => {
      stay();
      if (delay === undefined) moveOn();
      else pendingMove.current = setTimeout(moveOn, delay);
    },
  };
}

export type PaxStrip = Omit<ReturnType<typeof usePaxStrip>, 'readSelected'>;
