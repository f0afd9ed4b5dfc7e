import { SECOND } from '#/utils/durations';
import { ErrorItem } from '#/utils/errorItem';
import { webCheckinTexts } from './texts';

const { boardingPassMail, flightDetailsCheckIn, tripDetails } = webCheckinTexts;

/** The title names the flights, where it isn't the whole check-in. */
export const notCheckedIn = (title?: string) =>
  new ErrorItem({
    id: 'checkin_not_possbile',
    status: 400,
    title,
    description: flightDetailsCheckIn.errorMessage,
    action: 'DISMISS',
    duration: 6 * SECOND,
  });

export const paymentDue = new ErrorItem({
  id: 'checkin_payment_due',
  status: 400,
  description: tripDetails.paymentDue,
  action: 'DISMISS',
  duration: 6 * SECOND,
});

export const passesSent = new ErrorItem({
  id: 'Email sent successfully',
  status: 200,
  description: boardingPassMail.sentToContacts,
  action: 'DISMISS',
  duration: 4 * SECOND,
});
