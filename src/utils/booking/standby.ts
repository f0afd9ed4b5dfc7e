/*
 * Tells whether a booking has a standby segment with one of certain fare classes.
 */
import type { Booking } from '#/types/booking';
import { segmentsOf } from './segments';

const STANDBY_CLASSES = ['ZD', 'RZ', 'DZ'];

/** Some passengers fly only if a seat is left. */
export const isSodOrEltBooking = (booking: Booking) =>
  segmentsOf(booking).some(({ isStandby, fares: [fare] }) => {
    if (!isStandby || !fare) return false;
    // Class "Z" without a product class counts; product class "LT" counts whatever the class of
    // service.
    const { classOfService, productClass } = fare;
    return (
      productClass === 'LT' || (classOfService === 'Z' && (!productClass || STANDBY_CLASSES.includes(productClass)))
    );
  });
