import { useEffect, useState } from 'react';
import type { Booking } from '#/types/booking';
import { isChangingFlights } from '#/utils/booking/shownBooking';
import { storageUtils } from '#/utils/storageUtils';

/** Some bookings don't show their prices. While one's flights are changed, the device remembers that of it. */
export function useIsPriceHidden(booking: Booking) {
  const [wasHidden, setWasHidden] = useState<boolean | null>(true);
  useEffect(() => {
    void storageUtils.retrieveDDFareFlag().then(setWasHidden);
  }, []);
  return (wasHidden === true && isChangingFlights(booking)) || booking.isFareBreakupHidden;
}
