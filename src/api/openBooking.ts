import type { Booking } from '#/types/booking';
import type { BookingLookup } from '#/types/bookingLookup';
import type { ShownBooking } from '#/types/storage';
import type { StoredUserDetails } from '#/types/user';
import { BookingGone, noBookingOpen } from '#/utils/booking/bookingGone';
import { openedTrip } from '#/utils/booking/openedTrip';
import { isShown, shownBooking } from '#/utils/booking/shownBooking';
import { shownInHistory } from '#/utils/booking/shownInHistory';
import { lookupOf } from '#/utils/bookingPageQuery';
import { letOthersFinish } from '#/utils/changeTurns';
import { clientApi } from '#/utils/clientApi';
import { isOutdated, isTurnedDown, otherTripChanged } from '#/utils/errorItem';
import { askIfAny } from './answer';
import { endpoints } from './endpoints';
import { memberCredentials } from './members';
import { readAnyBooking, readBookingAnswer, readTripAnswer } from './records/booking';

// The backend keeps one open booking for a session. Most requests name none: they act on whatever was opened last, in
// another tab, or in this one by a step back or a look at flights.

declare const mark: unique symbol;

/**
 * The booking that the session has open. Every request that acts on it asks for it, and only this file gives one, once
 * it has seen what is open. So it is fetched at each press, and never kept.
 */
export type OpenBooking = Booking & { readonly [mark]: true };

const asOpen = (booking: Booking) => booking as OpenBooking;

/** Somebody else has changed the open trip, as a refusal has said: nothing that is done to it can be booked any more. */
let isStale = false;

/** Has a booked trip opened anew at the next press: what was done to it halfway is gone then. */
export const giveUpOpenTrip = () => {
  isStale = true;
};

clientApi.refusalListeners.add((refusal) => {
  isStale ||= isOutdated(refusal);
});

/**
 * What a press has opened or booked is what the page that it leads to shows. There a new booking is known by its
 * journeys: the answer that has made it may write its date otherwise.
 */
export const handOver = (booking: Booking) => shownInHistory.handOver({ ...shownBooking(booking), createdDate: '' });

/** The same for a press that leads to the confirmation. */
export const handOverConfirmed = (booking: Booking) =>
  shownInHistory.handOver({ ...shownBooking(booking), isConfirmed: true });

function openedAnew(booking: Booking) {
  openedTrip.keep(booking);
  isStale = false;
  handOver(booking);
  return asOpen(booking);
}

const currentBooking = () => `${endpoints.fetchCurrentBooking}?t=${Date.now()}`;

/** Whatever the session has open. A page asks for its own: see `openForPage` and `openShown`. */
export async function readOpenBooking() {
  return asOpen(readBookingAnswer(await clientApi.get(currentBooking())).data);
}

/** What the backend is asked for to find a booking. */
function retrievalQuery({ key, pnr, email, lastName = '' }: BookingLookup) {
  if (key) return `recordKey=${encodeURIComponent(key)}`;
  const holder = email ? `emailAddress=${encodeURIComponent(email)}` : `lastName=${encodeURIComponent(lastName)}`;
  return `recordLocator=${encodeURIComponent(pnr)}&${holder}`;
}

/** Opens a booked trip, without anything that was chosen for it and not booked. */
export async function retrieveBooking(lookup: BookingLookup) {
  await letOthersFinish(lookup.pnr);
  const address = `${endpoints.fetchFlightDetails}?${retrievalQuery(lookup)}&t=${Date.now()}`;
  return openedAnew(readBookingAnswer(await clientApi.get(address)).data);
}

/** The same for the pages of a trip, which also tell who is signed in. */
export async function retrieveTrip(lookup: BookingLookup, member: StoredUserDetails | null) {
  await letOthersFinish(lookup.pnr);
  const request = { userData: memberCredentials(member), method: 'GET' };
  const address = `${endpoints.fetchFlightDetails}?${retrievalQuery(lookup)}`;
  return openedAnew(readTripAnswer(await clientApi.post(address, request)).bookingData);
}

/** Null in a session that has no booking open: the answer says so, or says nothing, or the booking is refused. */
async function readIfAny() {
  try {
    const { data } = readAnyBooking(await askIfAny('GET', currentBooking()));
    return data && asOpen(data);
  } catch (failure) {
    if (isTurnedDown(failure)) return null;
    throw failure;
  }
}

async function findAgain(shown: ShownBooking) {
  const current = await readIfAny();
  if (!current || (isStale && current.recordLocator)) return null;
  if (!isShown(shown, current)) return null;
  shownInHistory.handOver({ ...shownBooking(current), isUnbooked: !openedTrip.isUntouched(current) });
  return current;
}

/** The booking of a page, as it is now, if it is the open one. Opens nothing. */
export const findOpenBooking = (booking: Booking) => findAgain(shownBooking(booking));

/** The same after a request that has changed it: what was not booked yet is gone where another one is open by now. */
export async function readChanged(booking: OpenBooking) {
  const changed = await findOpenBooking(booking);
  if (!changed) throw new BookingGone(shownBooking(booking));
  return changed;
}

/** Reads the answer to a request that changes a booking: it tells which one was open by then. */
export const readOwn = (booking: OpenBooking) => (answer: unknown) => {
  const changed = readBookingAnswer(answer);
  if (!isShown({ ...shownBooking(booking), createdDate: '' }, changed.data))
    throw new BookingGone(shownBooking(booking));
  return changed;
};

/** Reads the answer to a request that books what was chosen for a trip, or changes it at once. */
export const readBooked = (trip: OpenBooking) => (answer: unknown) => {
  const booked = readBookingAnswer(answer);
  if (trip.recordLocator && trip.recordLocator !== booked.data.recordLocator) throw otherTripChanged;
  handOver(booked.data);
  return booked;
};

/** Only a booked trip can be opened again, without what was chosen for it and not booked. */
function reopen(shown: ShownBooking) {
  const { recordLocator: pnr, lastName, email, isChanging, isUnbooked } = shown;
  if (!pnr || isChanging || isUnbooked) throw new BookingGone(shown);
  return retrieveBooking({ pnr, lastName, email });
}

/**
 * The booking of a page, open and as it is now, for a press on it. A trip that holds nothing unbooked is opened anew:
 * somebody else may have changed it.
 */
export async function openShown(booking: Booking) {
  const open = await findOpenBooking(booking);
  if (!open) return reopen(shownBooking(booking));
  return openedTrip.isUntouched(open) ? retrieveBooking(lookupOf(open)) : open;
}

/**
 * For a page that opens: the booking that it showed before at this place in the history, or that of the press which led
 * here, or else whatever is open.
 */
export async function openForPage() {
  const shown = shownInHistory.find();
  const booking = shown ? ((await findAgain(shown)) ?? (await reopen(shown))) : await readIfAny();
  if (!booking) throw noBookingOpen;
  return booking;
}

/** Whether the session has gone on to another booking since the page showed its own. */
export async function hasOtherBooking() {
  const shown = shownInHistory.find();
  return shown !== undefined && (await findAgain(shown)) === null;
}
