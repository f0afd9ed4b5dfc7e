import { useEffect } from 'react';
import { useLocation } from 'react-router';
import { navigation } from '#/platform/navigation';
import type { Booking } from '#/types/booking';
import type { BookingLookup } from '#/types/bookingLookup';
import type { Maybe } from '#/types/maybe';
import { readBookingPageQuery } from '#/utils/bookingPageQuery';
import { FareBreakUp } from './FareBreakUp';
import { UnbuiltPage } from './UnbuiltPage';

type Props = {
  title: string;
  backLink: string;
  booking: Maybe<Booking>;
  fetchBooking: (lookup: BookingLookup) => void;
};

/** Shows the booking of the address, for the trip itself has no screens yet. */
export function RetrievedBooking({ title, backLink, booking, fetchBooking }: Props) {
  const lookup = readBookingPageQuery(useLocation().search);
  const isThere = [booking.recordLocator, booking.locators?.numericRecordLocator].includes(lookup.pnr.toUpperCase());

  useEffect(() => {
    if (!isThere) fetchBooking(lookup);
  }, []);

  return (
    <UnbuiltPage name={title} goBack={() => navigation.push(backLink)}>
      {isThere && booking.journeys && (
        <FareBreakUp currentBooking={booking} heading={`Booking ${booking.recordLocator}`} />
      )}
    </UnbuiltPage>
  );
}
