import { addError } from '#/features/App/model/actions';
import type { AppState } from '#/features/App/model/appState';
import type { Booking } from '#/types/booking';
import { isPNRGenerated } from '#/utils/booking/classification';
import { isHeldWithoutNames } from '#/utils/booking/fareHold';
import { PLATINUM_CITIZENS } from '#/utils/booking/specialFares';
import { hasMessages } from '#/utils/formMessages';
import { setGSTDetailsError, setPlatinumCitizen, setPrimaryContactError } from '../actions';
import { areNamesFinal } from './bookingStage';
import { primaryContactValidations } from './checkContact';
import { selectContactForm } from './contactForm';
import { gstDetailsValidations, isGstAsked, selectGstForm, selectIsGstOn } from './gstForm';
import { infantsOf } from './infantForms';
import { infantsMissing, passengersMissing, samePassengers } from './messages';
import { checkIfAllInfantsIsNotFilled, checkIfAllPassengersIsNotFilled, checkIfAnyPassengerIsSame } from './travellers';

/** An infant who was taken off one adult and could not be given to another is in the forms alone. */
const isInfantLost = (booking: Booking, { infantList = [] }: AppState['booking']) =>
  infantsOf(booking).length < infantList.length;

function findTravellerObstacle(booking: Booking, page: AppState['booking']) {
  const names = Object.values(booking.passengers).flatMap(({ name }) => name ?? []);
  if (checkIfAllPassengersIsNotFilled(booking.passengers)) return passengersMissing;
  if (checkIfAnyPassengerIsSame(names)) return samePassengers;
  return checkIfAllInfantsIsNotFilled(booking) || isInfantLost(booking, page) ? infantsMissing : undefined;
}

/** Tells what keeps the booking from going on; nothing when all is there. */
export function checkBooking(state: AppState, isNoteRead: boolean) {
  const booking = state.booking.currentBooking;
  if (!booking.journeys) return [];
  const asksForNames = !isHeldWithoutNames(booking) && !areNamesFinal(booking);
  const missing = asksForNames ? findTravellerObstacle(booking, state.booking) : undefined;
  if (missing) return [addError(missing)];

  const contact = isPNRGenerated(booking) ? {} : primaryContactValidations(selectContactForm(state));
  const gst = isGstAsked(booking) && selectIsGstOn(state) ? gstDetailsValidations(selectGstForm(state)) : {};
  if (hasMessages(contact) || hasMessages(gst)) return [setPrimaryContactError(contact), setGSTDetailsError(gst)];

  const needsNote = !isPNRGenerated(booking) && booking.typeOfSale.promotionCode === PLATINUM_CITIZENS;
  return needsNote && !isNoteRead ? [setPlatinumCitizen(true)] : [];
}
