import type { Task } from 'redux-saga';
import { all, call, delay, fork, join, put, race, select, take } from 'typed-redux-saga';
import { type OpenBooking, openForPage, readChanged } from '#/api/openBooking';
import { applyBenefits, applyComboAddonBenefits, fetchLivePromocodes } from '#/api/payments';
import { clientConfig } from '#/clientConfig';
import { addError } from '#/features/App/model/actions';
import { lacksTravellers } from '#/features/BookingPage/model/rules/bookingStage';
import { keepsRecords } from '#/platform/keepsRecords';
import { navigation } from '#/platform/navigation';
import { initiatePaymentSdk } from '#/platform/paymentSdk';
import { leaveGoneBooking } from '#/sagas/leaveGoneBooking';
import type { PaymentOrigin } from '#/types/storage';
import { BookingGone } from '#/utils/booking/bookingGone';
import { isFlying } from '#/utils/booking/cancelledFlights';
import { dummyPaxDetailsHWSF } from '#/utils/booking/classification';
import { withOwnJourneys } from '#/utils/booking/ownJourneys';
import { segmentsOf } from '#/utils/booking/segments';
import { areChoicesGone } from '#/utils/booking/shownBooking';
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
import { paymentFlow } from '../model/rules/paymentFlow';
import { selectMemberWithoutCards, selectPrePayment } from '../model/selectors';
import type { OpenSale } from '../model/types';
import { alone, untilDone } from './alone';
import { restoreBenefits } from './benefits/restore';
import { commitUnpaid } from './commit';
import { settleEarlierPayments } from './earlierPayments';
import { loadFee } from './fee';
import { prepareOrder, readMember } from './order';

function* saleOfPage(booking: OpenBooking, page: PaymentOrigin) {
  const { handover, isModifying } = yield* all({
    handover: call(storageUtils.retrieveCheckinParams),
    isModifying: call(storageUtils.retrieveModificationFlowFlag),
  });
  const modificationFlow = page.modificationFlow || Boolean(isModifying);
  const flow = paymentFlow(withOwnJourneys(booking), handover, { ...page, modificationFlow });
  return { booking, flow } satisfies OpenSale;
}

/** Another browser, or a new session, has no booking open, and a new one may be gone. */
function* openSale(page: PaymentOrigin) {
  try {
    return { sale: yield* saleOfPage(yield* call(openForPage), page) };
  } catch (failure) {
    if (failure instanceof BookingGone || errorRecord(failure).status === 404) return { failure };
    throw failure;
  }
}

function* ignoringFailure(request: (booking: OpenBooking) => Promise<unknown>, booking: OpenBooking) {
  try {
    yield* call(request, booking);
  } catch {
    // The booking stays as it is.
  }
}

/** How long the page waits for offers and saved cards: if they came later, they would push its ways of paying down. */
const PATIENCE = 1000;

function* savedCardsLoaded() {
  yield* call(readMember);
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

/** The address names an order where its traveller comes back from the bank, or asks for it on the home page. */
const askedOrder = () => new URLSearchParams(navigation.location().search).get('orderId');

/** What led to the payment, and what the page showed then. The bank leads back to an address alone: the order knows. */
function* readEarlierVisit() {
  const orders = yield* call(storageUtils.retrieveOrdersAtBank);
  const order = orders.find(({ orderId }) => orderId === askedOrder());
  const page: PaymentOrigin = navigation.location().state ?? order?.page ?? EMPTY;
  return { page, shown: shownInHistory.find() ?? order?.shown };
}

/** Once the order has its answer, the address must not ask for it again. */
function dropQuestion(page: PaymentOrigin) {
  const { pathname, search } = navigation.location();
  if (search) navigation.replace(pathname, page);
}

/** What earlier visits have paid for is settled first. Without an open booking, that is all there is to do. */
function* settle(page: PaymentOrigin) {
  const orders = yield* call(storageUtils.retrieveOrdersAtBank);
  const { sale, failure } = yield* openSale(page);
  if (sale) yield* put(actions.setFlow(sale.flow));
  if (yield* settleEarlierPayments(orders, sale, askedOrder())) return undefined;
  if (!sale) throw failure;
  return sale.booking;
}

/** A booking is paid with its names, and a cancelled trip has nothing to pay or to confirm. */
function leadElsewhere({ booking }: OpenSale) {
  const isCancelled = !segmentsOf(booking).some(isFlying);
  if (booking.recordLocator && dummyPaxDetailsHWSF(booking)) navigation.replace('/booking', { tripDetailsFlow: true });
  else if (lacksTravellers(booking)) navigation.backTo('/booking');
  else if (isCancelled && booking.breakdown.balanceDue <= 0) navigation.replace(tripDetailsOf(booking));
  else return false;
  return true;
}

function* load() {
  if (!keepsRecords()) yield* put(addError(messages.nothingStored));
  const { page, shown } = yield* readEarlierVisit();
  const unsettled = yield* settle(page);
  if (!unsettled) return;
  if (shown && areChoicesGone(shown, unsettled)) {
    shownInHistory.keep(shown);
    yield* put(actions.setEarlierPayment({ notice: messages.choicesNotKept, trip: lookupOf(unsettled) }));
    return;
  }
  dropQuestion(page);
  yield* call(ignoringFailure, applyBenefits, unsettled);
  yield* call(ignoringFailure, applyComboAddonBenefits, unsettled);
  const feeLoaded = yield* fork(loadFee, unsettled);
  const offersLoaded = yield* fork(loadOffers, unsettled);
  const sale = yield* saleOfPage(yield* call(readChanged, unsettled), page);
  yield* put(actions.setFlow(sale.flow));
  if (leadElsewhere(sale)) return;
  if (sale.booking.breakdown.balanceDue <= 0 && !isPaidWithBenefits(sale.booking)) {
    yield* alone(commitUnpaid, sale);
    return;
  }
  yield* race([all([join(offersLoaded), call(savedCardsLoaded)]), delay(PATIENCE)]);
  yield* put(actions.setPaymentBooking(sale.booking));
  trackPageLoad(sale);
  initiatePaymentSdk(account, customerIdOf(sale.booking.contacts.P?.phoneNumbers[0]?.number));
  yield* all([call(loadOrder, sale, feeLoaded), call(restoreBenefits, sale.booking)]);
}

const account = { merchantId: clientConfig.juspayMerchantId, environment: settings.juspaySdkEnvironment };

/** Whoever may have paid stays, and can load the booking again; so does everybody else whose booking is still there. */
function* tellOfFailure(failure: unknown) {
  const [order] = yield* call(storageUtils.retrieveOrdersAtBank);
  const orderId = order?.orderId ?? askedOrder();
  const { paymentErrorMessage } = yield* select(selectPrePayment);
  const isGone = failure instanceof BookingGone;
  const notice = paymentErrorMessage ?? (!isGone && orderId && messages.paidBookingNotLoaded(orderId));
  if (notice) yield* put(actions.setEarlierPayment({ notice, canTryAgain: true }));
  else if (yield* leaveGoneBooking(failure)) return;
  else if (failure === messages.bookingNotLoaded || isRefusal(failure)) {
    yield* put(addError(messages.bookingNotLoaded));
    navigation.replace('/');
  } else {
    const loadAgain = { notice: 'Your booking could not be loaded.', canTryAgain: true, isUnpaid: true };
    yield* put(actions.setEarlierPayment(loadAgain));
  }
}

/** Opening the page, coming back from the bank and "try again" are one and the same. */
export function* openPayment() {
  yield* call(untilDone);
  try {
    yield* call(load);
  } catch (failure) {
    yield* call(tellOfFailure, failure);
  }
  yield* put(actions.setLoading('currentBooking', false));
}
