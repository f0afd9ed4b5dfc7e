import type { ListedBooking, UserBookingSummary } from '#/types/userBooking';
import { readContact, readJourney } from './booking';
import { NAME } from './flights';
import { ifReadable, listOf, needed, or, type Reader, readableOf, record } from './reading';
import { stationsOf } from './stations';

const readListedFields = record<ListedBooking>({
  contacts: { P: or(undefined, readContact) },
  journeys: listOf(readJourney),
  stationsFullName: {},
  stationCodeTimeZoneOffsets: {},
});

const readListed: Reader<ListedBooking> = (received) => {
  const booking = readListedFields(received);
  const legs = booking.journeys.flatMap(({ segments }) => segments).flatMap((segment) => segment.legs);
  return { ...booking, ...stationsOf(legs, booking) };
};

const readFields = record<UserBookingSummary>({
  recordLocator: needed,
  bookingKey: '',
  bookingStatus: needed,
  destination: '',
  flightDate: needed,
  name: NAME,
  journeyType: 0,
  bookingObj: or(undefined, ifReadable(readListed)),
});

/** A booking is opened by its traveller's last name. */
const readSummary: Reader<UserBookingSummary> = (received) => {
  const summary = readFields(received);
  return { ...summary, name: summary.name.last ? summary.name : (summary.bookingObj?.contacts.P?.name ?? NAME) };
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
