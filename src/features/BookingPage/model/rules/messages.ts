import { notice } from '#/utils/errorItem';
import type { InfantMessages } from '../types';

export const somethingWentWrong = notice('booking_failure', 'Something went wrong. Please try again.', { status: 500 });

export const passengersMissing = notice('pasengers_not_filled', 'Please add Passenger Details', {
  title: 'Passenger Information Missing',
});
export const infantsMissing = notice('infants_not_filled', 'Please add Infant Details', {
  title: 'Infant Information Missing',
});
export const samePassengers = notice(
  'pasengers_same',
  'Two or more passengers have the same name. Please check passenger information',
);

export const bookedMeanwhile = notice(
  'booked_meanwhile',
  'This trip was booked meanwhile. You find it among your trips.',
  { title: 'Nothing was saved' },
);

export const passengerNotCorrect = notice(
  'pasengers_info_not_correct',
  'Something went wrong with the passenger information. Please check and try again with the correct information.',
  { status: 500 },
);

/** What the backend says of a traveller whom it has saved; it stays while the next one is being saved. */
export const passengerRemark = (message: string) => notice('passenger_remark', message, { status: 500 });

function namesOfMissing({ first, last, dateOfBirth }: InfantMessages) {
  if (first || last) return 'first and last name';
  return dateOfBirth ? 'date of birth' : 'Valid passport';
}

/** Infants count from 0. */
export const infantMissing = (index: number, messages: InfantMessages) =>
  notice('invalid_infant_details', `Please fill the ${namesOfMissing(messages)} details of Infant ${index + 1}`, {
    status: 500,
    title: `Missing Infant ${index + 1} Information`,
    duration: 7000,
  });

export const infantsNotSaved = notice(
  'infants_not_saved',
  'Something went wrong with the infant information. Please check and try again.',
  { status: 500 },
);
