import { findNext, findSelected, type PaxCursor, type PaxStripSegment } from '../model/paxStrip';

const row = (key: string, disabled = false) => ({ key, name: null, type: 'ADT', amount: 0, disabled });
const tabs: readonly PaxStripSegment[] = [
  { name: 'DEL - BOM', currentJourneyKey: 'J1', currentSegmentKey: 'out', data: [row('A'), row('B', true), row('C')] },
  { name: 'BOM - DEL', currentJourneyKey: 'J2', currentSegmentKey: 'back', data: [row('A', true), row('C')] },
];
const at = (tab: string, passenger: string): PaxCursor => ({ tab, passenger });
const where = (cursor?: PaxCursor) => {
  const selected = findSelected(tabs, cursor);
  return selected && [selected.currentSegmentKey, selected.pax.key, selected.index];
};
const after = (cursor: PaxCursor) => {
  const selected = findSelected(tabs, cursor);
  return selected && findNext(tabs, selected);
};

it.each([
  [undefined, ['out', 'A', 0]],
  [at('back', 'C'), ['back', 'C', 1]],
  [at('back', 'gone'), ['back', 'C', 1]],
  [at('gone', 'C'), ['out', 'C', 2]],
])('finds who is chosen for at %j', (cursor, expected) => expect(where(cursor)).toEqual(expected));

it('goes through all who can be chosen, flight by flight, and stays at the end', () => {
  const visited: string[] = [];
  let cursor: PaxCursor | undefined = at('out', 'A');
  while (cursor) {
    visited.push(`${cursor.tab} ${cursor.passenger}`);
    cursor = after(cursor);
  }
  expect(visited).toEqual(['out A', 'out C', 'back C']);
});

it('selects nobody without flights', () => expect(findSelected([], at('out', 'A'))).toBeUndefined());
