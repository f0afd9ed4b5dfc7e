import { all, call, fork, put, select } from 'typed-redux-saga';
import { readAllSeatMaps, readAvailableSsrs, readInsuranceFee } from '#/api/addons';
import { hasOtherBooking, type OpenBooking, openForPage, readChanged } from '#/api/openBooking';
import { removePendingPayments } from '#/api/payments';
import { addError } from '#/features/App/model/actions';
import { setTravellersBooking } from '#/features/BookingPage/model/actions';
import { travellersGone } from '#/features/WebCheckIn/model/notices';
import { type ShownPage, thisPage } from '#/platform/navigation';
import { clearPartialPaymentState } from '#/sagas/clearPartialPaymentState';
import { fetchRates } from '#/sagas/exchangeRates';
import { leaveGoneBooking } from '#/sagas/leaveGoneBooking';
import type { Booking } from '#/types/booking';
import type { MetaInfo } from '#/types/config';
import { noBookingOpen } from '#/utils/booking/bookingGone';
import { areOnBooking, checkinDetailsOf } from '#/utils/booking/checkinHandover';
import { withOwnJourneys } from '#/utils/booking/ownJourneys';
import { findJourney } from '#/utils/booking/segments';
import { errorFrom } from '#/utils/errorItem';
import { storageUtils } from '#/utils/storageUtils';
import * as actions from '../model/actions';
import { choicesNote, committedNote, insuranceNote, insuredTravellersNote } from '../model/notes';
import { findPendingPayments } from '../model/pendingPayments';
import { readCommitted } from '../model/rules/committed';
import { selectLoadedAddons } from '../model/selectors';
import type { AddonsFlow } from '../model/types';
import { openAddonsBooking } from './openAddonsBooking';

function* readUnpaidBooking(booking: OpenBooking) {
  const pending = findPendingPayments(booking);
  if (!pending) return booking;
  yield* call(removePendingPayments, booking, pending);
  return yield* call(readChanged, booking);
}

function* recallCommitted(booking: Booking) {
  const known = yield* call(committedNote.find, booking);
  if (known) return known;
  const committed = readCommitted(booking);
  committedNote.keep(booking, committed);
  return committed;
}

/**
 * A check-in that is opened anew has lost its contacts, and after a reload nobody knows them: they are asked for again.
 * Nor is there anything to add where nobody of the open booking checks in.
 */
function* openForCheckin(checkinJourneys: AddonsFlow['checkinJourneys'], page: ShownPage) {
  const hasOther = yield* call(hasOtherBooking);
  const booking = yield* call(openForPage);
  const isOwn = checkinJourneys.some(({ journeyKey }) => findJourney(booking, journeyKey));
  const areThere = areOnBooking(booking, checkinJourneys);
  if (areThere && !hasOther) return booking;
  if (isOwn && !areThere) yield* put(addError(travellersGone));
  page.backTo(isOwn ? checkinDetailsOf(booking, checkinJourneys) : '/checkin');
  return undefined;
}

export function* fetchCurrentBooking({ data }: ReturnType<typeof actions.fetchCurrentBooking>) {
  const page = thisPage();
  const { metaInfo, ...flow } = data;
  yield* call(clearPartialPaymentState);
  yield* call(storageUtils.clearJuspayOrderId);
  try {
    const isCheckin = flow.flow === 'webCheckInFlow';
    const open = yield* isCheckin ? openForCheckin(flow.checkinJourneys, page) : call(openForPage);
    if (!open) return;
    const { unpaid, seatMaps } = yield* all({
      unpaid: call(readUnpaidBooking, open),
      seatMaps: call(readAllSeatMaps, open),
    });
    const booking = withOwnJourneys(unpaid);
    yield* put(
      actions.setAddonsBooking({
        ...flow,
        bookingData: booking,
        seatMapData: seatMaps.data,
        committed: yield* call(recallCommitted, booking),
        isInsuranceLocallyOpted: yield* call(insuranceNote.find, booking),
        travellersDobList: (yield* call(insuredTravellersNote.find, booking)) ?? [],
        now: new Date(),
      }),
    );
    yield* put(setTravellersBooking(booking));
    yield* fork(loadOffers, open, metaInfo);
    yield* fork(loadInsuranceFee, open);
    yield* fork(loadRates, booking);
  } catch (failure) {
    if (flow.flow === 'tripDetailsFlow' && failure === noBookingOpen) page.replace('/trips');
    else yield* leaveGoneBooking(failure, page);
    // A page that stays has nothing to show, and offers to load again.
    yield* put(actions.endBookingUpdate());
    yield* put(actions.endAvailableSSRs());
    yield* put(actions.endInsuranceFee());
  }
}

const loadRates = ({ currencyCode }: Booking) =>
  fetchRates(currencyCode, actions.setCurrencyConversionData, actions.setCurrencyConversionDataToINR);

/** Insurance has a price in rupees: whoever takes it needs the rate, which may have failed to load. */
export function* rememberInsurance({ data: { opt } }: ReturnType<typeof actions.optInsurance>) {
  const addons = yield* select(selectLoadedAddons);
  if (!addons) return;
  insuranceNote.keep(addons.currentBooking, opt);
  if (opt && addons.currencyConversionData.exchangeRate === 0) yield* call(loadRates, addons.currentBooking);
}

export function* rememberTravellers({ data }: ReturnType<typeof actions.setTravellersDobInsurance>) {
  const addons = yield* select(selectLoadedAddons);
  if (addons) insuredTravellersNote.keep(addons.currentBooking, data.travellersDobList);
}

function* loadOffers(booking: OpenBooking, metaInfo: MetaInfo) {
  try {
    const ssrs = yield* call(readAvailableSsrs, booking, booking.currencyCode);
    yield* put(actions.setBookingSSRs({ ssrs, metaInfo }));
  } catch {
    // The page tells that there are no offers, and asks for them again.
  }
  const choices = yield* call(choicesNote.find, booking);
  if (choices) yield* put(actions.recallChoices(choices));
  yield* put(actions.endAvailableSSRs());
}

/** Asks for them again. */
export function* fetchAvailableSSRs({ data: metaInfo }: ReturnType<typeof actions.getAvailableSSRs>) {
  try {
    yield* call(loadOffers, yield* call(openAddonsBooking), metaInfo);
  } catch (failure) {
    yield* put(actions.endAvailableSSRs());
    yield* put(addError(errorFrom(failure)));
  }
}

/** The backend works the price out; it is charged once the insurance is taken. */
function* loadInsuranceFee(booking: OpenBooking) {
  const [paxKey = ''] = Object.keys(booking.passengers);
  try {
    yield* call(readInsuranceFee, booking, paxKey);
  } catch {
    // The price list of the settings holds.
  }
  yield* put(actions.endInsuranceFee());
}
