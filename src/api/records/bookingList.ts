import type { UserBookingSummary } from '#/types/userBooking';
import { readBooking } from './booking';
import { NAME } from './flights';
import { needed, type Reader, readableOf, record } from './reading';

const readFields = record<UserBookingSummary>({
  recordLocator: needed,
  bookingKey: '',
  bookingStatus: needed,
  destination: '',
  flightDate: needed,
  name: NAME,
  journeyType: 0,
  bookingObj: readBooking,
});

/** A booking is opened by its traveller's last name. */
const readSummary: Reader<UserBookingSummary> = (received) => {
  const summary = readFields(received);
  return { ...summary, name: summary.name.last ? summary.name : (summary.bookingObj.contacts.P?.name ?? NAME) };
};

const readSummaries = readableOf(readSummary);

export const readBookingList = record<{ readonly data: readonly UserBookingSummary[] }>({ data: readSummaries });

interface CheckinList {
  readonly data: {
    readonly upcomingBookings: {
      readonly checkinableBookings: readonly UserBookingSummary[];
      readonly checkedinBookings: readonly UserBookingSummary[];
    };
  };
}

export const readCheckinList = record<CheckinList>({
  data: { upcomingBookings: { checkinableBookings: readSummaries, checkedinBookings: readSummaries } },
});
