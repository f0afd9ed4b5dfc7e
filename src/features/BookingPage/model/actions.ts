import type { AvailableSsrTable } from '#/types/addons';
import type { Booking, JourneyFee } from '#/types/booking';
import type { ExchangeRate } from '#/types/exchangeRate';
import type { Maybe } from '#/types/maybe';
import type { RetainedContact } from '#/types/storage';
import * as types from './constants';
import type {
  ContactForm,
  ContactMessages,
  Entries,
  GstDetails,
  InfantForm,
  SpecialAssistanceSelection,
  TravellerForm,
  Work,
} from './types';

export const fetchCurrentBooking = () => ({ type: types.FETCH_CURRENT_BOOKING }) as const;
export const setTravellersBooking = (data: Booking) => ({ type: types.SET_CURRENT_BOOKING, data }) as const;
export const resetTravellersBooking = () => ({ type: types.RESET_CURRENT_BOOKING }) as const;
export const resetLoadingInfo = (key: Work) => ({ type: types.RESET_LOADING_INFO, data: { key } }) as const;
export const resetState = () => ({ type: types.RESET_STATE }) as const;

export const fetchCancelBookingFee = () => ({ type: types.FETCH_CANCEL_BOOKING_FEE }) as const;
export const fetchModifyBookingFee = () => ({ type: types.FETCH_MODIFY_BOOKING_FEE }) as const;
export const setCancelBookingFee = (data: readonly JourneyFee[]) =>
  ({ type: types.SET_CANCEL_BOOKING_FEE, data }) as const;
export const setModifyBookingFee = (data: readonly JourneyFee[]) =>
  ({ type: types.SET_MODIFY_BOOKING_FEE, data }) as const;

export const setBookingSSRs = (data: AvailableSsrTable) => ({ type: types.SET_BOOKING_SSRS, data }) as const;
export const setCurrencyConversionData = (data: ExchangeRate) =>
  ({ type: types.SET_CURRENCY_CONVERSION_DATA, data }) as const;
export const setCurrencyConversionDataToINR = (data: ExchangeRate) =>
  ({ type: types.SET_CURRENCY_CONVERSION_DATA_TO_INR, data }) as const;

export const fetchRetainedContact = () => ({ type: types.FETCH_RETAINED_CONTACT }) as const;
export const setRetainedContact = (data: Maybe<RetainedContact>) =>
  ({ type: types.SET_RETAINED_CONTACT, data }) as const;
export const updatePassengerContactDetailsLocally = (data: Partial<ContactForm>) =>
  ({ type: types.UPDATE_PASSENGER_CONTACT_DETAILS_LOCAL, data }) as const;
/** Saves all that the passengers' page holds and goes on. `isNoteRead`: the note on the discount was agreed to. */
export const updateContactDetails = (isNoteRead = false) =>
  ({ type: types.UPDATE_CONTACT_DETAILS, data: { isNoteRead } }) as const;
export const setPrimaryContactError = (data: ContactMessages) =>
  ({ type: types.SET_PRIMARY_CONTACT_ERROR, data }) as const;
export const setPlatinumCitizen = (data: boolean) => ({ type: types.SET_PLATINUM_CITIZEN_POPUP, data }) as const;

export const addGSTLocally = (data: Partial<GstDetails>) => ({ type: types.ADD_GST_LOCAL, data }) as const;
export const toggleGSTInfoVisibility = (data: boolean) => ({ type: types.TOGGLE_GST_VISIBILITY, data }) as const;
export const setGSTDetailsError = (data: Partial<GstDetails>) => ({ type: types.SET_GST_DETAILS_ERROR, data }) as const;

export const restoreEntries = (data: Entries) => ({ type: types.RESTORE_ENTRIES, data }) as const;
/** Without entries the booking has the traveller as they are. */
export const enterTraveller = (data: { readonly passengerKey: string; readonly entries?: Partial<TravellerForm> }) =>
  ({ type: types.ENTER_TRAVELLER, data }) as const;
export const updatePassengerDetails = (data: {
  readonly passengerKey: string;
  readonly passengerInfo: TravellerForm;
}) => ({ type: types.UPDATE_PASSENGER_DETAILS, data }) as const;
/** All that the passenger asks for. */
export const setSpecialAssistance = (data: {
  readonly passengerKey: string;
  readonly selections: readonly SpecialAssistanceSelection[];
}) => ({ type: types.SET_SPECIAL_ASSISTANCE, data }) as const;
/** The booking holds all wishes. */
export const resetSpecialAssistance = () => ({ type: types.RESET_SPECIAL_ASSISTANCE }) as const;
/** Without a list the booking has the infants as they are. */
export const updateInfantList = (data?: readonly InfantForm[]) => ({ type: types.UPDATE_INFANT_LIST, data }) as const;
export const commitInfantList = () => ({ type: types.COMMIT_INFANT_LIST }) as const;
