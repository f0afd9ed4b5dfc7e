import { createSelector } from 'reselect';
import type { AppState } from '#/features/App/model/appState';
import type { Booking } from '#/types/booking';
import type { GstContactRequest } from '#/types/travellers';
import { isHeldWithoutNames } from '#/utils/booking/fareHold';
import { flowOfBookingSteps } from '#/utils/booking/flow';
import { validations } from '#/utils/validations';
import type { GstDetails, Mobile } from '../types';

const selectGstContact = ({ booking }: AppState) => booking.currentBooking.contacts?.G;

/** The company's details as the form shows them and as they are sent. */
export const selectGstForm = createSelector(
  [({ booking }: AppState) => booking.gstDetails, selectGstContact],
  (typed, contact): GstDetails => ({
    gstIDNumber: typed.gstIDNumber ?? contact?.customerNumber ?? '',
    companyName: typed.companyName ?? contact?.companyName ?? '',
    officialEmail: typed.officialEmail ?? contact?.emailAddress ?? '',
  }),
);

export const selectIsGstOn = (state: AppState) => state.booking.gstInfoVisible ?? selectGstContact(state) !== undefined;

/** A booked trip has its invoice already, and a hold without names gets none yet. */
export const isGstAsked = (booking: Booking) =>
  flowOfBookingSteps(booking) !== 'modificationFlow' && !isHeldWithoutNames(booking);

/** A message for each field that can't be sent as it is. */
export const gstDetailsValidations = ({
  gstIDNumber,
  companyName,
  officialEmail,
}: GstDetails): Partial<GstDetails> => ({
  ...(!validations.isGSTIDValid(gstIDNumber) && { gstIDNumber: 'Please enter a valid GST ID' }),
  ...(!validations.isCompanyValid(companyName) && { companyName: 'Please enter a valid company name' }),
  ...(!validations.isEmailValid(officialEmail) && { officialEmail: 'Please enter a valid email address' }),
});

export const gstRequest = (
  { passengers }: Booking,
  { gstIDNumber, companyName, officialEmail }: GstDetails,
  { mobileNumberWithoutCC }: Mobile,
): GstContactRequest => ({
  emailAddress: officialEmail,
  customerNumber: gstIDNumber.toUpperCase(),
  companyName,
  phoneNumbers: [{ type: 'Home', number: mobileNumberWithoutCC, mobileNumberWithoutCC }],
  name: Object.values(passengers)[0]?.name ?? null,
  address: { countryCode: 'IN' },
});
