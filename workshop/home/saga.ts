/*
 * Answers dispatched actions with backend requests, and puts the results back as actions for the
 * reducer or as notices. homeExtrasSaga ties each action type to one worker through takeLatest, so
 * a repeated action cancels the worker still running for that type. The workers that call the API
 * here catch its failures themselves, because an error that escaped a worker would end the whole
 * saga, its other watchers included.
 */
import { all, call, put, takeLatest } from 'typed-redux-saga';
import { emailGstInvoices, listGstInvoices } from '#/api/bookings';
import { listAnnouncements } from '#/api/content';
import { saveMember } from '#/api/members';
import { addError, getCurrentUserInfo, updateTarlaClubLoader } from '#/features/App/model/actions';
import { memberRecord } from '#/features/App/model/rules/memberRecord';
import { navigation } from '#/platform/navigation';
import { clearPartialPaymentState } from '#/sagas/clearPartialPaymentState';
import { checkinLookup, lookUpBooking } from '#/sagas/lookUpBooking';
import type { GstRequest } from '#/types/home';
import { bookingPageQuery } from '#/utils/bookingPageQuery';
import { errorFrom } from '#/utils/errorItem';
import * as actions from './state';

function* fetchAnnouncements() {
  yield* call(clearPartialPaymentState);
  try {
    const { data } = yield* call(listAnnouncements);
    yield* put(actions.setAnnouncements(data));
  } catch {
    // A failure empties the list without a notice, so announcements from an earlier request do not
    // stay.
    yield* put(actions.setAnnouncements([]));
  }
}

function* fetchBookingByPNRDetails({ data: lookup }: ReturnType<typeof actions.fetchBookingByPNRDetails>) {
  const resolve = () => navigation.push(`/checkin/trip-details?${bookingPageQuery(lookup)}`);
  // found and missed stand after the spread so that they win over those of checkinLookup. Both are
  // endBookingLookup, so either outcome turns off the loader that the request's own action turned
  // on.
  yield* lookUpBooking(
    { ...lookup, resolve },
    { ...checkinLookup, found: actions.endBookingLookup, missed: actions.endBookingLookup },
  );
}

const tellOfInvoice = (description: string, failure?: unknown) =>
  addError(errorFrom(failure, { id: 'gst_invoice_details', description }));

function* fetchGSTInvoiceByPNR({ data: request }: ReturnType<typeof actions.fetchGSTInvoiceByPNR>) {
  yield* put(actions.setGSTInvoiceLoader(true));
  try {
    const answer = yield* call(listGstInvoices, request);
    yield* put(actions.setGSTInvoiceByPNR(answer));
    yield* put(actions.setGSTInvoiceLoader(false));
  } catch (failure) {
    // Put without an answer, this clears the invoice of an earlier request, which would otherwise
    // stay beside the notice.
    yield* put(actions.setGSTInvoiceByPNR());
    yield* put(actions.setGSTInvoiceLoader(false));
    yield* put(tellOfInvoice('No Records found', failure));
  }
}

/**
 * Turns a request into true or false and lets no failure out. fetchGSTEmailByPNR relies on that,
 * as one error inside all would abort the whole batch. A missing answer, or one without 'Success',
 * counts as not sent.
 */
function* isInvoiceSent(request: GstRequest) {
  try {
    return (yield* call(emailGstInvoices, request))?.includes('Success') ?? false;
  } catch {
    return false;
  }
}

/** Each invoice is a request of its own; those that failed are named. */
function* fetchGSTEmailByPNR({ data: requests }: ReturnType<typeof actions.fetchGSTEmailByPNR>) {
  // The requests run side by side, yet all returns the outcomes in the order of the requests. The
  // next line matches the two by index: [true, false, true] keeps only the second InvoiceNumber.
  const outcomes = yield* all(requests.map((request) => call(isInvoiceSent, request)));
  const failed = requests.filter((_, index) => !outcomes[index]).map(({ InvoiceNumber }) => InvoiceNumber);
  const notSent = 'Email not sent,please try again';
  // The state gets the message with the failed numbers, joined by commas; the notice after it
  // carries the general sentence alone.
  yield* put(actions.setGSTEmailByPNR(failed.length ? `${notSent}: ${failed.join(', ')}` : 'Email sent successfull'));
  yield* put(tellOfInvoice(failed.length ? notSent : 'Email sent successfully'));
}

function* saveCurrentUserInfo({ data }: ReturnType<typeof actions.saveUserDetails>) {
  yield* put(updateTarlaClubLoader());
  try {
    yield* call(saveMember, memberRecord(data.userDetails));
    yield* put(getCurrentUserInfo());
  } catch (failure) {
    // Ends the loader started before the try, then tells why the details were not saved.
    yield* put(updateTarlaClubLoader({ hideLoader: true }));
    const notice = { id: 'profile_updateUserInfo', title: 'User details not saved', description: '' };
    yield* put(addError(errorFrom(failure, notice)));
  }
}

export function* homeExtrasSaga() {
  yield* takeLatest(actions.FETCH_ANNOUNCEMENTS, fetchAnnouncements);
  yield* takeLatest(actions.FETCH_BOOKING_BY_PNR, fetchBookingByPNRDetails);
  yield* takeLatest(actions.FETCH_GST_INVOICE_BY_PNR, fetchGSTInvoiceByPNR);
  yield* takeLatest(actions.FETCH_GST_EMAIL_BY_PNR, fetchGSTEmailByPNR);
  yield* takeLatest(actions.SAVE_CURRENT_USER_INFO, saveCurrentUserInfo);
}
