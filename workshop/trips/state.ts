/*
 * Keeps what a trip needs beside its booking: wheelchair choices that are not saved yet, and the
 * progress of saving them and of changing a voucher. The action creators describe each step,
 * tripExtrasReducer applies them, and the sagas read the result through selectTripExtras. A
 * passenger's choice overrides the booking, and lasts until it is reset or another booking is
 * shown.
 */
import { castDraft, type Draft, produce } from 'immer';
import type { AppState } from '#/features/App/model/appState';
import type { setBookingByPNR } from '#/features/Trips/model/actions';
import { SET_BOOKING_BY_PNR } from '#/features/Trips/model/constants';
import type { ByKey } from '#/types/byKey';
import type { Maybe } from '#/types/maybe';
import { EMPTY } from '#/utils/empty';

/**
 * Merges the slice into the app's state type. It is optional because the state has it only once
 * the reducer was injected.
 */
declare module '#/features/App/model/appState' {
  interface AppState {
    /** In the workshop alone. */
    readonly tripExtras?: TripExtras;
  }
}

interface VoucherStatus {
  readonly text: string;
  /**
   * The empty type goes with an empty text and means that there is nothing to tell, as after a
   * removal.
   */
  readonly type: 'success' | 'error' | '';
}

interface AssistanceInfo {
  /** The wheelchair's SSR code. */
  readonly ssrType?: string;
  /** The reason. */
  readonly text?: string | null;
}

export interface TripExtras {
  /**
   * The booking that the choices belong to, or null before one is set.
   */
  readonly recordLocator: string | null;
  readonly isSaving: boolean;
  /** The journeys that wheelchairs are wanted for, and of which kind: by passenger, as far as they were changed. */
  readonly specialAssistanceJourneys: ByKey<readonly string[]>;
  /**
   * No entry means that the booked kind and reason still hold. An entry, even an empty one,
   * replaces both.
   */
  readonly specialAssistanceInfo: ByKey<AssistanceInfo>;
  readonly isSpecialAssistanceTnCAgreed: boolean;
  /**
   * True from the request until a status arrives, whether it tells of success or failure.
   */
  readonly isChangingVoucher: boolean;
  readonly voucherApplicationStatus: Maybe<VoucherStatus>;
}

export const APPLY_VOUCHER = 'app/Trips/APPLY_VOUCHER';
export const DELETE_VOUCHER = 'app/Trips/DELETE_VOUCHER';
export const VOUCHER_APPLICATION_STATUS = 'app/Trips/VOUCHER_APPLICATION_STATUS';
export const TOGGLE_SPECIAL_ASSISTANCE_FOR_PAX = 'app/Trips/TOGGLE_SPECIAL_ASSISTANCE_FOR_PAX';
export const UPDATE_SPECIAL_ASSISTANCE_INFO = 'app/Trips/UPDATE_SPECIAL_ASSISTANCE_INFO';
export const SET_SPECIAL_ASSISTANCE_TNC_STATUS = 'app/Trips/SET_SPECIAL_ASSISTANCE_TNC_STATUS';
/**
 * Only sets off the saga: the reducer has no case for it, and Action leaves it out.
 */
export const UPDATE_SPECIAL_ASSISTANCE_SSRS_FOR_BOOKING = 'app/Trips/UPDATE_SPECIAL_ASSISTANCE_SSRS_FOR_BOOKING';
export const RESET_SPECIAL_ASSISTANCE_SSRS = 'app/Trips/RESET_SPECIAL_ASSISTANCE_SSRS';
export const SET_TRIP_DETAILS_LOADER = 'app/Trips/SET_TRIP_DETAILS_LOADER';

export const applyVoucher = (data: { readonly referenceCode: string }) => ({ type: APPLY_VOUCHER, data }) as const;
/** By its number. */
export const deleteVoucher = (data: string) => ({ type: DELETE_VOUCHER, data }) as const;
/**
 * Also ends the change by lowering isChangingVoucher, so the saga has to send it after a failure
 * too.
 */
export const voucherApplicationStatus = (data: VoucherStatus) => ({ type: VOUCHER_APPLICATION_STATUS, data }) as const;

/** All journeys that the passenger wants a wheelchair for now. */
export const toggleSpecialAssistanceForPax = (paxKey: string, journeyKeys: readonly string[]) =>
  ({ type: TOGGLE_SPECIAL_ASSISTANCE_FOR_PAX, data: { paxKey, journeyKeys } }) as const;
/**
 * Replaces the whole entry, so the kind and the reason have to be given together. One that is left
 * out is not taken from the entry before.
 */
export const updateSpecialAssistanceInfo = (paxKey: string, info: AssistanceInfo) =>
  ({ type: UPDATE_SPECIAL_ASSISTANCE_INFO, data: { paxKey, info } }) as const;
export const setSpecialAssistanceTnCStatus = (data: boolean) =>
  ({ type: SET_SPECIAL_ASSISTANCE_TNC_STATUS, data }) as const;
export const updateSpecialAssistanceSsrsForBooking = () =>
  ({ type: UPDATE_SPECIAL_ASSISTANCE_SSRS_FOR_BOOKING }) as const;
export const resetSpecialAssistanceSsrs = () => ({ type: RESET_SPECIAL_ASSISTANCE_SSRS }) as const;
export const setTripDetailsLoader = (data: boolean) => ({ type: SET_TRIP_DETAILS_LOADER, data }) as const;

type Action = ReturnType<
  | typeof applyVoucher
  | typeof deleteVoucher
  | typeof voucherApplicationStatus
  | typeof toggleSpecialAssistanceForPax
  | typeof updateSpecialAssistanceInfo
  | typeof setSpecialAssistanceTnCStatus
  | typeof resetSpecialAssistanceSsrs
  | typeof setTripDetailsLoader
  | typeof setBookingByPNR
>;

/**
 * Shared by the initial state and both resets, so a new field of the choice is cleared everywhere
 * once it is added here.
 */
const noAssistanceChosen = {
  specialAssistanceJourneys: EMPTY,
  specialAssistanceInfo: EMPTY,
  isSpecialAssistanceTnCAgreed: false,
};

const initialState: TripExtras = {
  recordLocator: null,
  isSaving: false,
  ...noAssistanceChosen,
  isChangingVoucher: false,
  voucherApplicationStatus: EMPTY,
};

/**
 * Given a function first, produce returns a reducer with initialState as its default. The cases
 * change a draft, and an action without a case gives back the same state object.
 */
export const tripExtrasReducer = produce((state: Draft<TripExtras>, action: Action) => {
  switch (action.type) {
    case SET_BOOKING_BY_PNR:
      // The same booking is set again when it is read anew, and unsaved choices must survive that.
      // Another record locator drops them, since passenger and journey keys belong to one booking.
      if (action.data.recordLocator !== state.recordLocator) Object.assign(state, noAssistanceChosen);
      state.recordLocator = action.data.recordLocator;
      break;
    case APPLY_VOUCHER:
    case DELETE_VOUCHER:
      state.isChangingVoucher = true;
      break;
    case VOUCHER_APPLICATION_STATUS:
      state.isChangingVoucher = false;
      state.voucherApplicationStatus = action.data;
      break;
    case TOGGLE_SPECIAL_ASSISTANCE_FOR_PAX: {
      const { paxKey, journeyKeys } = action.data;
      // An empty list is stored and not removed: it means that no wheelchair is wanted, whereas a
      // missing entry falls back on the booked journeys.
      state.specialAssistanceJourneys[paxKey] = castDraft(journeyKeys);
      // Giving up all journeys also forgets the kind and reason. EMPTY still counts as an entry,
      // so choosing a journey again requires both anew.
      if (journeyKeys.length === 0) state.specialAssistanceInfo[paxKey] = EMPTY;
      break;
    }
    case UPDATE_SPECIAL_ASSISTANCE_INFO:
      state.specialAssistanceInfo[action.data.paxKey] = action.data.info;
      break;
    case SET_SPECIAL_ASSISTANCE_TNC_STATUS:
      state.isSpecialAssistanceTnCAgreed = action.data;
      break;
    case RESET_SPECIAL_ASSISTANCE_SSRS:
      // Leaves the record locator, the loader and the voucher fields as they are.
      Object.assign(state, noAssistanceChosen);
      break;
    case SET_TRIP_DETAILS_LOADER:
      state.isSaving = action.data;
      break;
  }
}, initialState);

/**
 * Falls back on the initial state, so callers need not check whether the reducer was injected.
 */
export const selectTripExtras = ({ tripExtras = initialState }: AppState) => tripExtras;
