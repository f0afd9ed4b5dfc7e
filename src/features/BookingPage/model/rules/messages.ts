import { ErrorItem } from '#/utils/errorItem';
import type { InfantMessages } from '../types';

/** Whether any field of a form has a message. */
export const hasMessages = (messages: object) => Object.keys(messages).length > 0;

export const BIRTHDAY_MISSING = 'Please enter date of birth';
export const EXPIRY_MISSING = 'Please enter expiry date';

const tell = (id: string, description: string, title?: string, status = 400) =>
  new ErrorItem({ id, status, title, description, action: 'DISMISS' });

const refuseTyping = (description: string) =>
  new ErrorItem({
    id: 'dont_accept_symbol_numeric',
    status: 400,
    title: 'Field not allowed',
    description,
    action: 'DISMISS',
    duration: 5000,
  });

export const onlyLetters = refuseTyping('Only alphabets and spaces are allowed');
export const onlyDigits = refuseTyping('Characters or Special characters not allowed');

export const somethingWentWrong = tell('booking_failure', 'Something went wrong. Please try again.', undefined, 500);

export const passengersMissing = tell(
  'pasengers_not_filled',
  'Please add Passenger Details',
  'Passenger Information Missing',
);
export const infantsMissing = tell('infants_not_filled', 'Please add Infant Details', 'Infant Information Missing');
export const samePassengers = tell(
  'pasengers_same',
  'Two or more passengers have the same name. Please check passenger information',
);

export const bookedMeanwhile = tell(
  'booked_meanwhile',
  'This trip was booked meanwhile, perhaps in another tab. You find it among your trips.',
  'Nothing was saved',
);

const NOT_SAVED =
  'Something went wrong with the passenger information. Please check and try again with the correct information.';

export const passengerNotCorrect = (message = NOT_SAVED) => tell('pasengers_info_not_correct', message, undefined, 500);

function namesOfMissing({ first, last, dateOfBirth }: InfantMessages) {
  if (first || last) return 'first and last name';
  return dateOfBirth ? 'date of birth' : 'Valid passport';
}

/** Infants count from 0. */
export const infantMissing = (index: number, messages: InfantMessages) =>
  new ErrorItem({
    id: 'invalid_infant_details',
    status: 500,
    title: `Missing Infant ${index + 1} Information`,
    description: `Please fill the ${namesOfMissing(messages)} details of Infant ${index + 1}`,
    action: 'DISMISS',
    duration: 7000,
  });

export const infantsNotSaved = tell(
  'infants_not_saved',
  'Something went wrong with the infant information. Please check and try again.',
  undefined,
  500,
);
