import type { Task } from 'redux-saga';
import { all, call, delay, fork, join, put, race, select, take } from 'typed-redux-saga';
import { type OpenBooking, openForPage, readChanged, retrieveBooking } from '#/api/openBooking';
import { applyBenefits, applyComboAddonBenefits, fetchLivePromocodes } from '#/api/payments';
import { clientConfig } from '#/clientConfig';
import { lostSeats } from '#/features/Addons/model/lostSeats';
import { committedNote } from '#/features/Addons/model/notes';
import { addError } from '#/features/App/model/actions';
import { lacksTravellers } from '#/features/BookingPage/model/rules/bookingStage';
import { keepsRecords } from '#/platform/keepsRecords';
import { type ShownPage, thisPage } from '#/platform/navigation';
import { initiatePaymentSdk } from '#/platform/paymentSdk';
import { ignoringFailure } from '#/sagas/ignoringFailure';
import { knownMember } from '#/sagas/knownMember';
import { leaveGoneBooking } from '#/sagas/leaveGoneBooking';
import type { PaymentOrigin } from '#/types/storage';
import { bookedOrders } from '#/utils/booking/bookedOrders';
import { BookingGone } from '#/utils/booking/bookingGone';
import { dummyPaxDetailsHWSF, isHoldOver } from '#/utils/booking/fareHold';
import { flightsLeft } from '#/utils/booking/flightsLeft';
import { openedTrip } from '#/utils/booking/openedTrip';
import { withOwnJourneys } from '#/utils/booking/ownJourneys';
import { segmentsOf } from '#/utils/booking/segments';
import { areChoicesGone, shownBooking } from '#/utils/booking/shownBooking';
import { shownInHistory } from '#/utils/booking/shownInHistory';
import { lookupOf, tripDetailsOf } from '#/utils/bookingPageQuery';
import { EMPTY } from '#/utils/empty';
import { errorRecord, isRefusal } from '#/utils/errorItem';
import { settings } from '#/utils/settings';
import { storageUtils } from '#/utils/storageUtils';
import { trackPageLoad } from '../analytics';
import * as actions from '../model/actions';
import { isPaidWithBenefits } from '../model/benefits/rules/benefits';
import { LOAD_SAVED_CARDS } from '../model/constants';
import * as messages from '../model/rules/messages';
import { customerIdOf } from '../model/rules/orderRequest';
import { bookedPage, paymentFlow } from '../model/rules/paymentFlow';
import { wayBack } from '../model/rules/wayBack';
import { selectMemberWithoutCards, selectPrePayment } from '../model/selectors';
import type { OpenSale } from '../model/types';
import { restoreBenefits } from './benefits/restore';
import { commitUnpaid } from './commit';
import { latestOrderId, settleEarlierPayments } from './earlierPayments';
import { loadFee } from './fee';
import { oneAtATime, untilDone } from './oneAtATime';
import { prepareOrder } from './order';

/** A visit of the page. What led to the payment is known only until the bank leads back to the bare address. */
interface Visit {
  readonly page: ShownPage;
  readonly origin: PaymentOrigin;
}

function* saleOfVisit(booking: OpenBooking, { page, origin }: Visit) {
  const handover = yield* call(storageUtils.retrieveCheckinParams);
  return { booking, flow: paymentFlow(withOwnJourneys(booking), handover, origin), page } satisfies OpenSale;
}

/** Another browser, or a new session, has no booking open, and a new one may be gone. */
function* openSale(visit: Visit) {
  try {
    return { sale: yield* saleOfVisit(yield* call(openForPage), visit) };
  } catch (failure) {
    if (failure instanceof BookingGone || errorRecord(failure).status === 404) return { failure };
    throw failure;
  }
}

/** How long the page waits for offers and saved cards: if they came later, they would push its ways of paying down. */
const PATIENCE = 1000;

function* savedCardsLoaded() {
  yield* call(knownMember);
  while (yield* select(selectMemberWithoutCards)) yield* take(LOAD_SAVED_CARDS);
}

function* loadOffers(booking: OpenBooking) {
  const isCheckin = Boolean((yield* select(selectPrePayment)).flow.checkin?.isCheckinFlow);
  try {
    yield* put(actions.setLivePromocodes(yield* call(fetchLivePromocodes, booking, isCheckin)));
  } catch {
    // The page does without.
  }
}

function* loadOrder(sale: OpenSale, feeLoaded: Task) {
  yield* join(feeLoaded);
  const fee = (yield* select(selectPrePayment)).convenienceFee.feeAmount;
  yield* call(prepareOrder, { ...sale, fee });
}

const queryOf = (page: ShownPage) => new URLSearchParams(page.location().search);

/** The address names an order where its traveller comes back from the bank, or asks for it on the home page. */
const askedOrder = (page: ShownPage) => queryOf(page).get('orderId');

/** What led to the payment, and what the page showed then. The bank leads back to an address alone: the order knows. */
function* readEarlierVisit(page: ShownPage) {
  const orders = yield* call(storageUtils.retrieveOrdersAtBank);
  const order = orders.find(({ orderId }) => orderId === askedOrder(page));
  const paymentId = queryOf(page).get('paymentId');
  if (order && paymentId) yield* call(storageUtils.setJuspayOrderId, { ...order, paymentId });
  const origin: PaymentOrigin = page.location().state ?? order?.page ?? EMPTY;
  return { visit: { page, origin }, shown: shownInHistory.find() ?? order?.shown };
}

/** Once the order has its answer, the address must not ask for it again. */
function dropQuestion({ page, origin }: Visit) {
  const { pathname, search } = page.location();
  if (search) page.replace(pathname, origin);
}

/** What earlier visits have paid for is settled first. Without an open booking, that is all there is to do. */
function* openUnpaid(visit: Visit) {
  const orders = yield* call(storageUtils.retrieveOrdersAtBank);
  const { sale, failure } = yield* openSale(visit);
  if (sale) yield* put(actions.setFlow(sale.flow));
  if (yield* settleEarlierPayments(orders, sale, askedOrder(visit.page))) return undefined;
  if (!sale) throw failure;
  return sale.booking;
}

/**
 * A booking is paid with its names, and a cancelled trip has nothing to pay or to confirm. The page of a trip tells that
 * its hold is over.
 */
function leadElsewhere({ booking, page }: OpenSale) {
  const isCancelled = flightsLeft(segmentsOf(booking)) === 'none';
  if (isHoldOver(booking)) page.replace(tripDetailsOf(booking));
  else if (booking.recordLocator && dummyPaxDetailsHWSF(booking)) page.replace('/booking');
  else if (lacksTravellers(booking)) page.backTo('/booking');
  else if (isCancelled && booking.breakdown.balanceDue <= 0) page.replace(tripDetailsOf(booking));
  else return false;
  return true;
}

/** Nobody has just asked to book what came without anything to pay. The trip shows without it, and its traveller hears so. */
function* leaveUnasked(found: OpenBooking, sale: OpenSale, { page, origin }: Visit) {
  if (!found.recordLocator) {
    page.backTo(wayBack(sale, origin));
    return;
  }
  const trip = yield* call(retrieveBooking, lookupOf(found));
  if (openedTrip.isUntouched(found)) page.replace(bookedPage(trip, sale.flow.checkin));
  else yield* leaveGoneBooking(new BookingGone(shownBooking(found)), page);
}

function* load(page: ShownPage) {
  const booked = bookedOrders.find(askedOrder(page) ?? '');
  if (booked) {
    page.replace(booked);
    return;
  }
  if (!keepsRecords()) yield* put(addError(messages.nothingStored));
  const { visit, shown } = yield* readEarlierVisit(page);
  const unpaid = yield* openUnpaid(visit);
  if (!unpaid) return;
  const committed = yield* call(committedNote.find, unpaid);
  const hasLostSeat = committed !== undefined && lostSeats(unpaid, committed).length > 0;
  if (hasLostSeat || (shown && areChoicesGone(shown, unpaid))) {
    if (shown) shownInHistory.keep(shown);
    yield* put(actions.setEarlierPayment({ notice: messages.choicesNotKept, trip: lookupOf(unpaid) }));
    return;
  }
  dropQuestion(visit);
  yield* call(ignoringFailure, applyBenefits, unpaid);
  yield* call(ignoringFailure, applyComboAddonBenefits, unpaid);
  const feeLoaded = yield* fork(loadFee, unpaid);
  const offersLoaded = yield* fork(loadOffers, unpaid);
  const sale = yield* saleOfVisit(yield* call(readChanged, unpaid), visit);
  yield* put(actions.setFlow(sale.flow));
  if (leadElsewhere(sale)) return;
  const isPressed = shownInHistory.takePress();
  if (sale.booking.breakdown.balanceDue <= 0 && !isPaidWithBenefits(sale.booking)) {
    if (isPressed) yield* oneAtATime(commitUnpaid, sale);
    else yield* call(leaveUnasked, unpaid, sale, visit);
    return;
  }
  yield* race([all([join(offersLoaded), call(savedCardsLoaded)]), delay(PATIENCE)]);
  yield* put(actions.setPaymentBooking(sale.booking));
  trackPageLoad(sale);
  initiatePaymentSdk(account, customerIdOf(sale.booking.contacts.P?.phoneNumbers[0]?.number));
  yield* all([call(loadOrder, sale, feeLoaded), call(restoreBenefits, sale.booking)]);
}

const account = { merchantId: clientConfig.juspayMerchantId, environment: settings.juspaySdkEnvironment };

/** A traveller who may have paid stays and can load the booking again, as long as it is still there. */
function* tellOfFailure(failure: unknown, page: ShownPage) {
  const orderId = (yield* latestOrderId()) ?? askedOrder(page);
  const { paymentErrorMessage } = yield* select(selectPrePayment);
  const isGone = failure instanceof BookingGone;
  const notice = paymentErrorMessage ?? (!isGone && orderId && messages.paidBookingNotLoaded(orderId));
  if (notice) yield* put(actions.setEarlierPayment({ notice, canTryAgain: true }));
  else if (yield* leaveGoneBooking(failure, page)) return;
  else if (failure === messages.bookingNotLoaded || isRefusal(failure)) {
    yield* put(addError(messages.bookingNotLoaded));
    page.replace('/');
  } else {
    const loadAgain = { notice: 'Your booking could not be loaded.', canTryAgain: true, isUnpaid: true };
    yield* put(actions.setEarlierPayment(loadAgain));
  }
}

/** Opening the page, coming back from the bank and "try again" are one and the same. */
export function* openPayment() {
  const page = thisPage();
  yield* call(untilDone);
  // What was still at work served an earlier visit, and may have told of it here.
  yield* put(actions.resetState());
  try {
    yield* call(load, page);
  } catch (failure) {
    yield* call(tellOfFailure, failure, page);
  }
  yield* put(actions.setLoading('currentBooking', false));
}
