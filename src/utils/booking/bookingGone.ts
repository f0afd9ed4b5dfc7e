/*
 * Provides the notices for pages whose booking isn't there: a ready one for a page opened without
 * any booking, and an error built from what was last shown. The error picks its text by the state
 * of that booking and carries the address to go on from.
 */
import { navigation } from '#/platform/navigation';
import type { ShownBooking } from '#/types/storage';
import { ErrorItem, notice } from '../errorItem';

const changeGone = {
  title: 'Your new flights were not kept',
  description:
    'Your session has ended, or your trip was changed or another one opened meanwhile. Please look at your trip before you choose again.',
  action: 'OPEN TRIP',
};

const newBookingGone = {
  title: 'Your booking is not open any more',
  description:
    'Your session has ended, or other flights or another trip were opened meanwhile. Please choose your flights again: what you have entered is kept for an hour.',
  action: 'SHOW FLIGHTS',
};

const choicesGone = {
  title: 'Your choices were not kept',
  description: 'Your trip was changed or opened once more meanwhile. Please look at it before you choose again.',
  action: 'OPEN TRIP',
};

function messageFor({ recordLocator, isChanging }: ShownBooking) {
  // Must come first: without a record locator there is no trip to open, whether or not
  // `isChanging` is set.
  if (!recordLocator) return newBookingGone;
  return isChanging ? changeGone : choicesGone;
}

/** For a page that needs a booking and was opened by its address alone. */
export const noBookingOpen = notice(
  'no_booking',
  'Please choose your flights, or open the trip that you have booked.',
  {
    title: 'No booking is open',
    status: 404,
    action: 'OPEN TRIP',
    callback: () => navigation.push('/trips'),
    duration: 20_000,
  },
);

/** What was not booked yet can't be opened again. Leads to where its traveller can begin anew. */
export class BookingGone extends ErrorItem {
  /**
   * The same address that the callback leads to, for code that catches the error and wants to go
   * there itself.
   */
  readonly wayOn: string;

  constructor(shown: ShownBooking) {
    super({
      id: 'booking_gone',
      status: 'booking_gone',
      ...messageFor(shown),
      callback: () => navigation.backTo(shown.wayOn),
      duration: 20_000,
    });
    this.wayOn = shown.wayOn;
  }
}
