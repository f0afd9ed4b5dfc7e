import { call, put, takeEvery, takeLeading } from 'typed-redux-saga';
import { emailItinerary, sendItinerary } from '#/api/itinerary';
import { addError } from '#/features/App/model/actions';
import * as actions from '#/features/Trips/model/actions';
import { SEND_EMAIL_FOR_BOOKING, SET_EMAIL_ITINERARY } from '#/features/Trips/model/constants';
import { errorFrom, notice } from '#/utils/errorItem';
import { toTheEnd } from './toTheEnd';

const ID = 'trip_details';
const sent = notice(ID, 'Email sent successfully', { status: 200 });

function* emailTicket({ data }: ReturnType<typeof actions.emailItinerary>) {
  try {
    yield* call(emailItinerary, data, data.passenger);
    yield* put(addError(sent));
  } catch (failure) {
    yield* put(addError(errorFrom(failure, { id: ID, description: 'Mail delivery failed' })));
  }
  yield* put(actions.emailItineraryDone());
}

function* sendEmail({ data }: ReturnType<typeof actions.sendEmailForBooking>) {
  try {
    yield* call(sendItinerary, data);
  } catch {
    // Nobody waits for it.
  }
}

/** Every feature that shows tickets runs it. A ticket that is on its way gets there though the page closes. */
export function* emailsTickets() {
  yield* takeLeading(SET_EMAIL_ITINERARY, toTheEnd(emailTicket));
  yield* takeEvery(SEND_EMAIL_FOR_BOOKING, sendEmail);
}
