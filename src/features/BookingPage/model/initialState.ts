import { EMPTY } from '#/utils/empty';
import type { BookingPageState } from './types';

export const initialState: BookingPageState = {
  loading: {
    fetchCurrentBooking: false,
    saveContactDetails: false,
    updatePassengerDetails: false,
    commitInfants: false,
  },
  currentBooking: EMPTY,
  availableSSRs: EMPTY,
  currencyConversionData: { exchangeRate: 1 },
  currencyConversionDataToINR: { exchangeRate: 0 },
  primaryContactDetails: EMPTY,
  retainedContact: EMPTY,
  primaryContactError: EMPTY,
  platinumCitizenDiscountPopup: false,
  gstDetails: EMPTY,
  gstDetailsError: EMPTY,
  travellerEntries: EMPTY,
  specialAssistance: EMPTY,
};
