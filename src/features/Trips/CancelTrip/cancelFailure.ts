import { SECOND } from '#/utils/durations';
import { errorFrom, errorRecord, notice } from '#/utils/errorItem';

const ID = 'change_flight';

/** By a part of what the backend says; of several, the first counts. */
const refusals = [
  {
    code: 'AuthorizationFlightCancelChangeNotAllowed',
    title: 'Cancellation not allowed',
    description: 'You are not allowed to cancel a flight so close to the departure time.',
  },
  {
    code: 'Not authorized',
    title: 'Unable to Cancel/Modify booking',
    description:
      'Check-in for this booking has been completed. Cancellation/Modification at this time is not allowed. Please contact customer care for further queries.',
  },
  {
    code: 'LiftStatusNotDefault',
    title: '',
    description: 'Unable to amend PNR. Please check if any of the passengers have either checked-in or boarded.',
  },
];

const unknown = { title: '', description: 'Something went wrong while processing your request. Please try again!' };

export function cancelFailure(failure: unknown) {
  const { status, statusText = '' } = errorRecord(failure);
  const refusal = status === 500 ? refusals.find(({ code }) => statusText.includes(code)) : undefined;
  const { title, description } = refusal ?? unknown;
  return errorFrom(failure, { id: ID, title, description, duration: 5 * SECOND });
}

export const refundChanged = notice(
  ID,
  'Your flight is not cancelled. Please look at the new amount before you go on.',
  { title: 'Your refund has changed', duration: 10 * SECOND },
);

export const flightMoved = notice(
  ID,
  'This flight was moved meanwhile, perhaps on another device. Nothing is cancelled: please look at your new flight.',
  { title: 'Your trip has changed', duration: 10 * SECOND },
);
