import type { Place } from '#/types/addons';
import type { Passenger, PersonName } from '#/types/booking';

/** One passenger on one flight, with what an add-on screen has chosen for them. */
export interface PaxStripEntry {
  readonly key: string;
  readonly name: PersonName | null;
  /** The passenger type, as in "ADT". */
  readonly type: string;
  readonly infant?: Passenger['infant'];
  readonly label?: string;
  readonly amount: number;
  /** The price of the empty seats beside the passenger. */
  readonly adjacentSeatAmount?: number;
  /** The drinks, as in "1 Beer (2 Cans)". */
  readonly barLabelItem?: { readonly barLabel: string; readonly count: number } | null;
  /** Shown, but not to be chosen. */
  readonly disabled?: boolean;
}

/** A flight, or a leg of it, and those on board who concern the screen. */
export interface PaxStripSegment<Entry extends PaxStripEntry = PaxStripEntry> {
  readonly name: string;
  readonly currentJourneyKey: string;
  readonly currentSegmentKey: string;
  readonly currentLegKey?: string;
  readonly data: readonly Entry[];
}

/** The keys of whoever is chosen for. */
export interface PaxCursor {
  readonly tab: string;
  readonly passenger: string;
}

export interface SelectedPassenger<Entry extends PaxStripEntry = PaxStripEntry>
  extends Omit<PaxStripSegment<Entry>, 'data'> {
  readonly pax: Entry;
  /** The passenger's position in the tab. */
  readonly index: number;
}

type Tabs<Entry extends PaxStripEntry> = readonly PaxStripSegment<Entry>[];

export const tabKey = ({
  currentLegKey,
  currentSegmentKey,
}: Pick<PaxStripSegment, 'currentLegKey' | 'currentSegmentKey'>) => currentLegKey ?? currentSegmentKey;

const canBeChosen = ({ disabled }: PaxStripEntry) => !disabled;

export const cursorAt = ({ data, ...tab }: PaxStripSegment, pax = data.find(canBeChosen) ?? data[0]): PaxCursor => ({
  tab: tabKey(tab),
  passenger: pax?.key ?? '',
});

/** Where a passenger or a flight is gone, the first one counts. */
export function findSelected<Entry extends PaxStripEntry>(
  tabs: Tabs<Entry>,
  cursor: PaxCursor | undefined,
): SelectedPassenger<Entry> | undefined {
  const shown = tabs.find((tab) => tabKey(tab) === cursor?.tab) ?? tabs[0];
  if (!shown) return undefined;
  const { data, ...tab } = shown;
  const { passenger } = data.some(({ key }) => key === cursor?.passenger)
    ? (cursor ?? cursorAt(shown))
    : cursorAt(shown);
  const index = data.findIndex(({ key }) => key === passenger);
  const pax = data[index];
  return pax && { ...tab, pax, index };
}

/** The next passenger of the flight, then the first one of the next flight; at the very end nobody. */
export function findNext<Entry extends PaxStripEntry>(tabs: Tabs<Entry>, selected: SelectedPassenger<Entry>) {
  const position = tabs.findIndex((tab) => tabKey(tab) === tabKey(selected));
  const next = tabs[position]?.data.slice(selected.index + 1).find(canBeChosen);
  if (next) return { tab: tabKey(selected), passenger: next.key };
  const later = tabs.slice(position + 1).find(({ data }) => data.some(canBeChosen));
  return later && cursorAt(later);
}

export const placeOf = ({ currentJourneyKey, currentSegmentKey, pax }: SelectedPassenger): Place => ({
  journeyKey: currentJourneyKey,
  segmentKey: currentSegmentKey,
  passengerKey: pax.key,
});
