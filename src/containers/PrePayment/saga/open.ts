import type { Task } from 'redux-saga';
import { all, call, fork, join, put, select } from 'typed-redux-saga';
import { readCurrentBooking } from '#/api/bookings';
import { applyBenefits, applyComboAddonBenefits, fetchLivePromocodes } from '#/api/payments';
import { clientConfig } from '#/clientConfig';
import { addError } from '#/containers/App/model/actions';
import { selectFeatureConfig } from '#/containers/App/model/selectors';
import { navigation } from '#/platform/navigation';
import { initiatePaymentSdk } from '#/platform/paymentSdk';
import type { StoredPaymentOrder } from '#/types/storage';
import { EMPTY } from '#/utils/empty';
import { settings } from '#/utils/settings';
import { storageUtils } from '#/utils/storageUtils';
import { trackOutcome, trackPageLoad } from '../analytics';
import * as actions from '../model/actions';
import { isPaidWithBenefits } from '../model/benefits/rules/benefits';
import * as messages from '../model/rules/messages';
import { customerIdOf } from '../model/rules/orderRequest';
import { type PageState, paymentFlow } from '../model/rules/paymentFlow';
import { isBookedSince, isStillDue } from '../model/rules/saleOf';
import { withOwnJourneys } from '../model/rules/withOwnJourneys';
import { selectPrePayment } from '../model/selectors';
import type { Sale } from '../model/types';
import { finish } from './afterCommit';
import { alone, untilDone } from './alone';
import { restoreBenefits } from './benefits/restore';
import { commitOrder, commitUnpaid } from './commit';
import { loadFee } from './fee';
import { askOrder, forgetOrder, isStillOpen, orderFor } from './order';

function* readSale() {
  const { current, handover, isModifying } = yield* all({
    current: call(readCurrentBooking),
    handover: call(storageUtils.retrieveCheckinParams),
    isModifying: call(storageUtils.retrieveModificationFlowFlag),
  });
  const page: PageState = navigation.location().state ?? EMPTY;
  const booking = withOwnJourneys(current.data);
  const modificationFlow = page.modificationFlow || Boolean(isModifying);
  return { booking, flow: paymentFlow(booking, handover, { ...page, modificationFlow }) };
}

/** Tells of an order that has come to nothing here; the next payment gets a new one. */
function* giveUp(orderId: string) {
  yield* call(forgetOrder);
  trackOutcome(orderId);
  yield* put(actions.setPaymentError(messages.failureNotice(orderId)));
}

/** Where nothing can be said now, Pay asks again before it takes any money. */
function* outcomeOf(order: StoredPaymentOrder) {
  try {
    return yield* call(askOrder, order);
  } catch {
    return undefined;
  }
}

/** An earlier visit may have paid already: true when there is nothing left to pay here. */
function* settleEarlierPayment() {
  const stored = yield* call(storageUtils.retrieveJuspayOrderId);
  if (!stored.isHandedOver) return false;
  const sale = yield* readSale();
  const status = yield* call(outcomeOf, stored);
  if (!status || isStillOpen(status)) return false;
  yield* put(actions.setFlow(sale.flow));
  if (status === 'CHARGED' && isStillDue(stored.sale, sale.booking)) {
    yield* alone(commitOrder, sale, stored.orderId);
    return true;
  }
  if (status === 'CHARGED' && isBookedSince(stored.sale, sale.booking)) {
    yield* call(forgetOrder);
    yield* alone(finish, sale, sale.booking);
    return true;
  }
  yield* call(giveUp, stored.orderId);
  return false;
}

function* ignoringFailure(request: () => Promise<unknown>) {
  try {
    yield* call(request);
  } catch {
    // The booking stays as it is.
  }
}

function* loadOffers({ flow }: Sale) {
  try {
    yield* put(actions.setLivePromocodes(yield* call(fetchLivePromocodes, Boolean(flow.checkin.isCheckinFlow))));
  } catch {
    // The page does without.
  }
}

/** The order is wanted at once for its reference; without one, Pay makes it. */
function* loadOrder(sale: Sale, feeLoaded: Task) {
  yield* join(feeLoaded);
  const fee = (yield* select(selectPrePayment)).convenienceFee.feeAmount;
  const { disableJuspay } = yield* select(selectFeatureConfig);
  if (disableJuspay || fee === undefined || sale.booking.breakdown.balanceDue <= 0) return;
  yield* put(actions.setLoading('creatingOrder', true));
  try {
    yield* call(orderFor, { ...sale, fee });
  } catch {
    // The same.
  }
  yield* put(actions.setLoading('creatingOrder', false));
}

function* load() {
  if (yield* call(settleEarlierPayment)) return;
  yield* call(ignoringFailure, applyBenefits);
  yield* call(ignoringFailure, applyComboAddonBenefits);
  const feeLoaded = yield* fork(loadFee);
  const sale = yield* readSale();
  yield* put(actions.setFlow(sale.flow));
  if (sale.booking.breakdown.balanceDue <= 0 && !isPaidWithBenefits(sale.booking)) {
    yield* alone(commitUnpaid, sale);
    return;
  }
  yield* put(actions.setPaymentBooking(sale.booking));
  trackPageLoad(sale);
  initiatePaymentSdk(account, customerIdOf(sale.booking.contacts.P?.phoneNumbers[0]?.number));
  yield* all([call(loadOrder, sale, feeLoaded), call(loadOffers, sale), call(restoreBenefits, sale.booking)]);
}

/** The address only says that somebody has come back from the gateway; once read, it must not say so again. */
function dropReturn() {
  const { pathname, search, state } = navigation.location();
  if (new URLSearchParams(search).has('from')) navigation.replace(pathname, state);
}

const account = { merchantId: clientConfig.juspayMerchantId, environment: settings.juspaySdkEnvironment };

/** Opening the page, coming back from the bank and "try again" are one road. */
export function* openPayment() {
  dropReturn();
  yield* call(untilDone);
  try {
    yield* call(load);
  } catch {
    const { isHandedOver, orderId } = yield* call(storageUtils.retrieveJuspayOrderId);
    const notice = isHandedOver ? messages.paidBookingNotLoaded(orderId) : messages.bookingNotLoaded;
    yield* put(addError(notice));
    navigation.replace('/');
  }
}
