import { keptText } from '#/platform/keptText';
import type { Booking } from '#/types/booking';

/** Where all that is chosen or entered for a trip shows before it is booked. */
const contentsOf = ({ passengers, journeys, contacts, payments, typeOfSale }: Booking) =>
  JSON.stringify([passengers, journeys, contacts, payments, typeOfSale]);

/** A number in place of the long text, which names people. */
const markOf = (booking: Booking) =>
  String([...contentsOf(booking)].reduce((mark, letter) => (Math.imul(mark, 31) + letter.charCodeAt(0)) | 0, 0));

const kept = keptText('openedTrip');
/** For phones, and for a browser that keeps nothing. */
let opened = '';

/** The trip that was opened last, as it was booked then. */
export const openedTrip = {
  keep(booking: Booking) {
    opened = markOf(booking);
    kept.write(opened);
  },

  /** Whether the trip holds nothing that isn't booked yet. */
  isUntouched: (booking: Booking) => markOf(booking) === (opened || kept.read()),
};
