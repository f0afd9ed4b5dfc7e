import { call, put, takeLatest } from 'typed-redux-saga';
import { checkinLookup, lookUpBooking } from '#/AppComponents/GuestUser/lookUpBooking';
import { emailGstInvoices, listBookings, listGstInvoices } from '#/api/bookings';
import { listAnnouncements, listBanners } from '#/api/content';
import { addError } from '#/containers/App/model/actions';
import { clearPartialPaymentState } from '#/containers/PrePayment/model/clearPartialPaymentState';
import { navigation } from '#/platform/navigation';
import { bookingPageQuery } from '#/utils/bookingPageQuery';
import { clientApi } from '#/utils/clientApi';
import { errorFrom } from '#/utils/errorItem';
import * as actions from './model/actions';
import * as types from './model/constants';

function* fetchBanners() {
  try {
    const { data = [] } = yield* call(listBanners);
    if (clientApi.isDesktopContext()) {
      yield* put(actions.setBannersDesktop(data));
      yield* put(actions.setLoadedBannerDesktop(data.map(() => false)));
    } else {
      yield* put(actions.setBanners(data));
    }
  } catch {
    yield* put(actions.setBanners([]));
  }
}

function* fetchUserBookings() {
  yield* call(clearPartialPaymentState);
  try {
    const { data = [] } = yield* call(listBookings);
    yield* put(actions.setUserBookings(data));
  } catch {
    yield* put(actions.resetUserBookings());
  }
}

function* fetchAnnouncements() {
  yield* call(clearPartialPaymentState);
  try {
    const { data = [] } = yield* call(listAnnouncements);
    yield* put(actions.setAnnouncements(data));
  } catch {
    yield* put(actions.setAnnouncements([]));
  }
}

function* fetchBookingByPNRDetails({ data: lookup }: ReturnType<typeof actions.fetchBookingByPNRDetails>) {
  const resolve = () => navigation.push(`/checkin/trip-details?${bookingPageQuery(lookup)}`);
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
    yield* put(actions.setGSTInvoiceByPNR());
    yield* put(actions.setGSTInvoiceLoader(false));
    yield* put(tellOfInvoice('No Records found', failure));
  }
}

function* fetchGSTEmailByPNR({ data: request }: ReturnType<typeof actions.fetchGSTEmailByPNR>) {
  try {
    const answer = (yield* call(emailGstInvoices, request)) ?? '';
    const isSent = answer.includes('Success');
    yield* put(actions.setGSTEmailByPNR(answer));
    yield* put(tellOfInvoice(isSent ? 'Email sent successfully' : 'Email not sent,please try again'));
  } catch (failure) {
    yield* put(actions.setGSTEmailByPNR());
    yield* put(tellOfInvoice('Email not sent,please try again', failure));
  }
}

/** Runs while the home screen is open: each action cancels the worker that still serves the one before. */
export function* homeSaga() {
  yield* takeLatest(types.FETCH_BANNERS, fetchBanners);
  yield* takeLatest(types.FETCH_USER_BOOKINGS, fetchUserBookings);
  yield* takeLatest(types.FETCH_ANNOUNCEMENTS, fetchAnnouncements);
  yield* takeLatest(types.FETCH_BOOKING_BY_PNR, fetchBookingByPNRDetails);
  yield* takeLatest(types.FETCH_GST_INVOICE_BY_PNR, fetchGSTInvoiceByPNR);
  yield* takeLatest(types.FETCH_GST_EMAIL_BY_PNR, fetchGSTEmailByPNR);
}
