/*
 * Defines the homeExtras slice of the state, from its actions to its reducer and selector. Most
 * request actions are only a signal to the saga, which answers with set actions that the reducer
 * stores. The booking lookup is different: the request itself turns its loader on, and the end
 * action turns it off. The slice is optional in AppState, so the selector falls back to the
 * initial state until the reducer is injected.
 */
import { castDraft, type Draft, produce } from 'immer';
import type { setSuccessLogout } from '#/features/App/model/actions';
import type { AppState } from '#/features/App/model/appState';
import { SET_SUCCESS_LOGOUT } from '#/features/App/model/constants';
import type { NewUserDetails } from '#/features/App/model/types';
import type { BookingLookup } from '#/types/bookingLookup';
import type { GstInvoiceAnswer, GstRequest, HomeAnnouncement } from '#/types/home';
import type { Maybe } from '#/types/maybe';
import { EMPTY } from '#/utils/empty';

/**
 * Merges the key into the AppState interface for the type checker and does nothing at run time.
 * The reducer has to be injected under this same name for the selector to find it.
 */
declare module '#/features/App/model/appState' {
  interface AppState {
    /** In the workshop alone. */
    readonly homeExtras?: HomeExtras;
  }
}

interface HomeExtras {
  readonly loading: Readonly<Record<'booking' | 'gstInvoice', boolean>>;
  readonly announcements: readonly HomeAnnouncement[];
  readonly gstinvoicebypnr: Maybe<GstInvoiceAnswer>;
  /** What the backend said to the last request for an invoice e-mail; absent after a failure. */
  readonly gstEmailbypnr?: string;
}

/**
 * Reducers and sagas match on these strings, so each must be unique across the store.
 */
export const FETCH_ANNOUNCEMENTS = 'app/Home/FETCH_ANNOUNCEMENTS';
export const SET_ANNOUNCEMENTS = 'app/Home/SET_ANNOUNCEMENTS';
export const FETCH_BOOKING_BY_PNR = 'app/Home/FETCH_BOOKING_BY_PNR';
export const NO_BOOKING_FOR_CHECKIN_DETAILS = 'app/Home/NO_BOOKING_FOR_CHECKIN_DETAILS';
export const FETCH_GST_INVOICE_BY_PNR = 'app/Home/FETCH_GST_INVOICE_BY_PNR';
export const SET_GST_INVOICE_BY_PNR = 'app/Home/SET_GST_INVOICE_BY_PNR';
export const GST_INVOICE_LOADER = 'app/Home/GST_INVOICE_LOADER';
export const FETCH_GST_EMAIL_BY_PNR = 'app/Home/FETCH_GST_EMAIL_BY_PNR';
export const SET_GST_EMAIL_BY_PNR = 'app/Home/SET_GST_EMAIL_BY_PNR';
export const SAVE_CURRENT_USER_INFO = 'app/App/SAVE_CURRENT_USER_INFO';

/**
 * With as const the type stays a literal instead of widening to string, which lets the reducer's
 * switch tell the actions apart and know their data.
 */
export const fetchAnnouncements = () => ({ type: FETCH_ANNOUNCEMENTS }) as const;
export const setAnnouncements = (data: readonly HomeAnnouncement[]) => ({ type: SET_ANNOUNCEMENTS, data }) as const;

export const fetchBookingByPNRDetails = (data: BookingLookup) => ({ type: FETCH_BOOKING_BY_PNR, data }) as const;
export const endBookingLookup = () => ({ type: NO_BOOKING_FOR_CHECKIN_DETAILS }) as const;

export const fetchGSTInvoiceByPNR = (data: GstRequest) => ({ type: FETCH_GST_INVOICE_BY_PNR, data }) as const;
/**
 * Called without data, it makes the reducer store EMPTY, which is how a failed request clears the
 * invoice.
 */
export const setGSTInvoiceByPNR = (data?: GstInvoiceAnswer) => ({ type: SET_GST_INVOICE_BY_PNR, data }) as const;
export const setGSTInvoiceLoader = (data: boolean) => ({ type: GST_INVOICE_LOADER, data }) as const;
export const fetchGSTEmailByPNR = (data: readonly GstRequest[]) => ({ type: FETCH_GST_EMAIL_BY_PNR, data }) as const;
export const setGSTEmailByPNR = (data?: string) => ({ type: SET_GST_EMAIL_BY_PNR, data }) as const;

export const saveUserDetails = (data: { readonly userDetails: NewUserDetails }) =>
  ({ type: SAVE_CURRENT_USER_INFO, data }) as const;

/**
 * Lists just the actions that the reducer has a case for; requests that only the saga serves are
 * left out. A new case needs its creator added here, or its type will not match the switch.
 */
type Action = ReturnType<
  | typeof setAnnouncements
  | typeof fetchBookingByPNRDetails
  | typeof endBookingLookup
  | typeof setGSTInvoiceByPNR
  | typeof setGSTInvoiceLoader
  | typeof setGSTEmailByPNR
  | typeof setSuccessLogout
>;

const initialState: HomeExtras = {
  loading: { booking: false, gstInvoice: false },
  announcements: [],
  gstinvoicebypnr: EMPTY,
  gstEmailbypnr: '',
};

/**
 * Given a function first, produce returns a reducer, which starts from initialState when it
 * receives no state. The assignments change a draft: immer builds a new state from them and shares
 * the untouched parts. An action without a case gives back the same state object.
 */
export const homeExtrasReducer = produce((state: Draft<HomeExtras>, action: Action) => {
  switch (action.type) {
    case SET_ANNOUNCEMENTS:
      // castDraft changes only the type, as the action's list is readonly and the draft's is not.
      state.announcements = castDraft(action.data);
      break;
    case FETCH_BOOKING_BY_PNR:
      state.loading.booking = true;
      break;
    case NO_BOOKING_FOR_CHECKIN_DETAILS:
      state.loading.booking = false;
      break;
    case SET_GST_INVOICE_BY_PNR:
      state.gstinvoicebypnr = castDraft(action.data ?? EMPTY);
      break;
    case GST_INVOICE_LOADER:
      state.loading.gstInvoice = action.data;
      break;
    case SET_GST_EMAIL_BY_PNR:
      state.gstEmailbypnr = action.data;
      break;
    // Drops the invoice and the e-mail message at logout, while announcements and loaders stay as
    // they are.
    case SET_SUCCESS_LOGOUT:
      state.gstinvoicebypnr = EMPTY;
      state.gstEmailbypnr = '';
      break;
  }
}, initialState);

/**
 * The fallback is the same object on each call, so a comparison by reference sees no change while
 * the slice is absent.
 */
export const selectHomeExtras = ({ homeExtras = initialState }: AppState) => homeExtras;
