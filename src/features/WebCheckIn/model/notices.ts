import { SECOND } from '#/utils/durations';
import { notice } from '#/utils/errorItem';
import { webCheckinTexts } from './texts';

const { boardingPassMail, flightDetailsCheckIn, tripDetails } = webCheckinTexts;

/** The title names the flights, where it isn't the whole check-in. */
export const notCheckedIn = (title?: string) =>
  notice('checkin_not_possbile', flightDetailsCheckIn.errorMessage, { title, duration: 6 * SECOND });

export const travellersGone = notice(
  'checkin_travellers_gone',
  'Somebody whom you have chosen is not on this booking any more. Please choose again who checks in.',
  { title: 'Your booking has changed', duration: 10 * SECOND },
);

export const paymentDue = notice('checkin_payment_due', tripDetails.paymentDue, { duration: 6 * SECOND });

export const passesSent = notice('Email sent successfully', boardingPassMail.sentToContacts, {
  status: 200,
  duration: 4 * SECOND,
});
