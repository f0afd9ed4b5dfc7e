import { navigation } from '#/platform/navigation';
import type { ShownBooking } from '#/types/storage';
import { ErrorItem } from '../errorItem';

const changeGone = {
  title: 'Your new flights were not kept',
  description:
    'Other flights or another trip were opened meanwhile. Your trip is as it was: please choose the new flights again.',
  action: 'OPEN TRIP',
};

const newBookingGone = {
  title: 'Your booking is not open any more',
  description:
    'Other flights or another trip were opened meanwhile. Please choose your flights again: what you have entered is kept for an hour.',
  action: 'SHOW FLIGHTS',
};

const choicesGone = {
  title: 'Your choices were not kept',
  description: 'Your trip was opened once more meanwhile. Please choose again.',
  action: 'OPEN TRIP',
};

function messageFor({ recordLocator, isChanging }: ShownBooking) {
  if (!recordLocator) return newBookingGone;
  return isChanging ? changeGone : choicesGone;
}

/** What was not booked yet can't be opened again. Leads to where its traveller can begin anew. */
export class BookingGone extends ErrorItem {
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
