/*
 * Replays taps on bags for the first passenger of a booking and checks what that passenger then
 * holds, which taps are refused, what the strip shows and what is left to sell. A booking with
 * bags already paid is prepared first, then opened as add-ons, and a string of codes is tapped one
 * after the other. The add-ons state is handed from one tap to the next, so the order of the codes
 * decides the outcome.
 */
import { now, sampleOf } from '#/utils/booking/__tests__/samples';
import { salesFor } from '../../../../backend/domain/offers';
import { commit, sellSsrs } from '../../../../backend/domain/selling';
import { type BagType, bagOptions, bagTabs } from '../model/rules/bags';
import { bagTap } from '../model/rules/bagTap';
import { heldSsrs } from '../model/rules/tapSteps';
import { ssrChanges } from '../model/sync/ssrs';
import type { AddonsFlow } from '../model/types';
import { openAddons, placesOf, play } from './openAddons';

/** A booking on which everybody has paid for some bags. */
function paidFor(codes: readonly string[]) {
  const sample = sampleOf('RETURN');
  // A code that no sale has, such as 'nothing', filters out every sale, and the booking is then
  // committed without bags.
  const sales = salesFor(sample, now)
    .map(({ sale }) => sale)
    .filter(({ ssrCode }) => codes.includes(ssrCode));
  return commit(sellSsrs(sample, sales, now), 'RETURN', now);
}

const addonsFlow: AddonsFlow = { flow: 'tripDetailsFlow', checkinJourneys: [] };

/** What the first passenger of a paid booking has after some taps, and what refused them. */
function tap(type: BagType, paid: string, taps: string) {
  let addons = openAddons(paidFor([paid]), addonsFlow);
  const [place] = placesOf(addons);
  if (!place) throw new Error('Nobody is on board');
  const refusals: unknown[] = [];
  // The options are read again for each code, because the tap before may have changed what is
  // held.
  for (const code of taps.split(' ')) {
    const option = bagOptions(addons, addonsFlow, place, type).find(({ offer }) => offer.ssrCode === code);
    if (!option) throw new Error(`No ${code} is offered`);
    for (const action of bagTap(addons, addonsFlow, place, type, option.offer).actions) {
      // An error is noted and not played, so the state holds only what the other actions of the
      // taps did.
      if (action.type === 'app/App/ADD_ERROR') refusals.push(action.data.description);
      else addons = play(addons, action);
    }
  }
  const held = heldSsrs(addons, place, type).map(({ ssrCode }) => ssrCode);
  return {
    held: held.join(' '),
    refusal: refusals.join(),
    entry: bagTabs(addons, addonsFlow, type)[0]?.data[0],
    changes: ssrChanges(addons),
  };
}

const IS_PAID = 'Baggage fee is already paid.';
const IS_FULL = 'Extra baggage is already added.';
const IS_CABIN_PAID = 'Carry More On-board fee is already paid.';

// With EB05 paid, EB10 and then EB15 leave "EB05 EB15": the later choice replaces the unpaid one
// and the paid bag stays beside it. Additional bags work differently: XTB2 takes the place of a
// paid XTB1, and a second tap on XTB2 brings XTB1 back, while going down from a paid XTB2 is
// refused.
test.each<[BagType, string, string, string, string]>([
  ['baggage', 'nothing', 'EB10', 'EB10', ''],
  ['baggage', 'nothing', 'EB10 EB20', 'EB20', ''],
  ['baggage', 'nothing', 'EB10 EB20 EB20', '', ''],
  ['baggage', 'EB05', 'EB10 EB15', 'EB05 EB15', ''],
  ['baggage', 'EB05', 'EB10 EB10', 'EB05', ''],
  ['baggage', 'EB05', 'EB10 EB05', 'EB05 EB10', IS_PAID],
  ['additionalBaggage', 'nothing', 'XTB1 XTB2', 'XTB2', ''],
  ['additionalBaggage', 'XTB1', 'XTB2', 'XTB2', ''],
  ['additionalBaggage', 'XTB1', 'XTB2 XTB2', 'XTB1', ''],
  ['additionalBaggage', 'XTB1', 'XTB2 XTB1', 'XTB1', ''],
  ['additionalBaggage', 'XTB2', 'XTB1', 'XTB2', IS_FULL],
  ['carrymoreonboard', 'nothing', 'CMO1 CMO3', 'CMO3', ''],
  ['carrymoreonboard', 'CMO2', 'CMO3', 'CMO2', IS_CABIN_PAID],
  ['checkInBaggage', 'BAG1', 'BAG2', 'BAG1', IS_FULL],
])('%s with %s paid: after %s there is "%s"', (type, paid, taps, held, refusal) => {
  expect(tap(type, paid, taps)).toMatchObject({ held, refusal });
});

test('a paid bag that comes back is not sold again', () => {
  // XTB1 is replaced and then restored, so the end equals the paid state and there must be nothing
  // to send.
  expect(tap('additionalBaggage', 'XTB1', 'XTB2 XTB2').changes).toEqual([]);
});

test('the strip counts what is paid and what is chosen', () => {
  // The paid EB05 and the chosen EB10 count as two, for 2250 + 4500 = 6750. In the next check one
  // code, XTB2, counts as two bags by itself.
  expect(tap('baggage', 'EB05', 'EB10').entry).toMatchObject({ label: '2 Excess Baggage', amount: 2250 + 4500 });
  expect(tap('additionalBaggage', 'nothing', 'XTB2').entry).toMatchObject({ label: '2 Additional Bags', amount: 3000 });
});
