import { ErrorItem } from '#/utils/errorItem';

const tell = (id: string, description: string, title?: string, status = 400) =>
  new ErrorItem({ id, status, title, description, action: 'DISMISS' });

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

const NOT_SAVED =
  'Something went wrong with the passenger information. Please check and try again with the correct information.';

export const passengerNotCorrect = (message = NOT_SAVED) => tell('pasengers_info_not_correct', message, undefined, 500);
