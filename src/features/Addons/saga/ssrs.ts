import { call, put } from 'typed-redux-saga';
import { addSsrs, deleteFees, deleteSsr } from '#/api/addons';
import type { OpenBooking } from '#/api/openBooking';
import { ignoringFailure } from '#/sagas/ignoringFailure';
import type { SelectedSsr } from '#/types/addons';
import { getSSRType } from '#/utils/booking/addonCatalogue';
import { TARLA_CREDIT_FEE_KEY } from '#/utils/booking/feeCodes';
import { AUTO_CHECKIN_SSR_KEY, RT_PCR_SSR_KEY } from '#/utils/booking/ssrCodes';
import { deleteSSR } from '../model/actions';
import { keptSsr } from '../model/sync/refusals';
import { ordersOf, type SsrChange } from '../model/sync/ssrs';
import type { LoadedAddons } from '../model/types';
import { attempt } from './attempt';

export function* removeSsrs(booking: OpenBooking, addons: LoadedAddons, removed: readonly SelectedSsr[]) {
  for (const ssr of removed) {
    const { ssrKey = '', ssrCode } = ssr;
    const remove = (open: OpenBooking) => deleteSsr(open, { ssrKey, ssrCode });
    // Whoever has a seat isn't checked in automatically anyway.
    if (getSSRType(ssr) === AUTO_CHECKIN_SSR_KEY) yield* call(ignoringFailure, remove, booking);
    else if (!(yield* call(attempt, remove, booking))) throw keptSsr(addons, ssr);
  }
  const creditFees = removed.flatMap(({ code, passengerFeeKey }) =>
    code === TARLA_CREDIT_FEE_KEY && passengerFeeKey ? passengerFeeKey : [],
  );
  if (creditFees.length > 0) yield* call(deleteFees, booking, creditFees);
}

export const isVirusTest = ({ type }: SsrChange) => type === RT_PCR_SSR_KEY;

/** The virus tests of a fare are added without a tap: nobody goes without the rest because of them. */
export function* orderTests(booking: OpenBooking, addons: LoadedAddons, changes: readonly SsrChange[]) {
  const tests = changes.filter((change) => isVirusTest(change) && change.added.length > 0);
  if (tests.length === 0) return;
  try {
    const keys = tests.flatMap((change) => ordersOf(addons, change));
    yield* call(addSsrs, booking, keys);
  } catch {
    for (const { journey, passengerKey } of tests) {
      const slot = { currentJourneyKey: journey.journeyKey, currentUserCode: passengerKey };
      yield* put(deleteSSR({ ...slot, ssrType: RT_PCR_SSR_KEY }));
    }
  }
}
