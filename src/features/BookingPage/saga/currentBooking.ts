import { call, fork, put, select } from 'typed-redux-saga';
import { readAvailableSsrs } from '#/api/addons';
import { type OpenBooking, openForPage } from '#/api/openBooking';
import { addError } from '#/features/App/model/actions';
import { type ShownPage, thisPage } from '#/platform/navigation';
import { clearPartialPaymentState } from '#/sagas/clearPartialPaymentState';
import { fetchRates } from '#/sagas/exchangeRates';
import { leaveGoneBooking } from '#/sagas/leaveGoneBooking';
import { shownInHistory } from '#/utils/booking/shownInHistory';
import { errorFrom, isRefusal } from '#/utils/errorItem';
import { storageUtils } from '#/utils/storageUtils';
import * as actions from '../model/actions';
import { somethingWentWrong } from '../model/rules/messages';
import { selectBooking } from '../model/selectors';
import { isConfirmationPage } from '../model/steps';
import { takeUpEntries } from './entries';

function* fetchAvailableSSRs(booking: OpenBooking) {
  try {
    yield* put(actions.setBookingSSRs(yield* call(readAvailableSsrs, booking)));
  } catch {
    // What was offered before still stands.
  }
}

/**
 * Without a booking there is nothing to do here. Where it may only not have come, its traveller stays to load it again:
 * a new one stands in no list. So does who has just paid, or they would book and pay again.
 */
function* tellFailure(failure: unknown, page: ShownPage) {
  if (yield* leaveGoneBooking(failure, page)) return;
  const { currentBooking } = yield* select(selectBooking);
  const isPaid = isConfirmationPage(page.location().pathname);
  if (currentBooking.journeys || !isPaid) yield* put(addError(errorFrom(failure, somethingWentWrong)));
  if (!currentBooking.journeys && !isPaid && isRefusal(failure)) page.replace('/');
}

/** Whether a press has led to this confirmation. An earlier version of the app has noted only which trip it showed. */
function isAskedFor() {
  const shown = shownInHistory.find();
  return shown?.isConfirmed ?? Boolean(shown?.recordLocator);
}

export function* fetchCurrentBooking() {
  const page = thisPage();
  const isConfirmation = isConfirmationPage(page.location().pathname);
  if (isConfirmation && !isAskedFor()) {
    page.replace('/');
    return;
  }
  yield* call(clearPartialPaymentState);
  yield* call(storageUtils.clearJuspayOrderId);
  try {
    const booking = yield* call(openForPage);
    yield* fork(fetchAvailableSSRs, booking);
    if (isConfirmation) storageUtils.forgetTypedEntries();
    yield* put(actions.setTravellersBooking(yield* call(takeUpEntries, booking)));
    yield* fork(
      fetchRates,
      booking.currencyCode,
      actions.setCurrencyConversionData,
      actions.setCurrencyConversionDataToINR,
    );
  } catch (failure) {
    yield* call(tellFailure, failure, page);
  }
  yield* put(actions.resetLoadingInfo('fetchCurrentBooking'));
}
