import { castDraft, type Draft, original, produce } from 'immer';
import { getInsuranceDataReducer } from '#/utils/booking/insurance';
import type * as actions from './actions';
import { toggleAutoCheckin, toggleTarlaMax } from './changes/bundles';
import { refresh } from './changes/refreshing';
import { blockSeats, chooseSeat } from './changes/seats';
import { seedFromBooking, seedFromOffers } from './changes/seeding';
import * as ssrs from './changes/ssrs';
import * as types from './constants';
import { initialState } from './initialState';
import { keepMealsOfFare } from './rules/committed';
import { isLoaded } from './selectors';
import type { AddonsState, LoadedAddons, SubFlow } from './types';

type AddonsAction = ReturnType<(typeof actions)[keyof typeof actions]>;
type State = Draft<AddonsState>;

/** What the rules read: the records themselves, for drafts of them are slow. */
const recordsOf = (state: State) => {
  const addons = original(state);
  return isLoaded(addons) ? addons : null;
};

const update = (state: State, changes: Partial<AddonsState>) => Object.assign(state, castDraft(changes));

function switchSubFlow(state: State, subFlow: SubFlow, isOn: boolean) {
  if (isOn) state.subFlow = subFlow;
  else if (state.subFlow === subFlow) state.subFlow = null;
}

/** Entering the travellers' birth dates takes the insurance. */
const TAKEN = { opt: true, id: 1 };

const insuranceOf = (addons: LoadedAddons, choice: typeof TAKEN) =>
  getInsuranceDataReducer(
    addons.currentBooking,
    addons.travellersDobList,
    choice,
    addons.currencyConversionData,
    addons.travelInsuranceMeta,
  );

/** What the price is made of may come after the choice. */
function repriceInsurance(
  state: State,
  changes: Partial<Pick<AddonsState, 'travelInsuranceMeta' | 'currencyConversionData'>>,
) {
  const records = recordsOf(state);
  update(state, changes);
  if (!records) return;
  const { opt, activeOptionId: id, isLocallyOpted } = records.insurance;
  update(state, { insurance: { ...insuranceOf({ ...records, ...changes }, { opt, id }), isLocallyOpted } });
}

export const addOnsReducer = produce((state: State, action: AddonsAction) => {
  switch (action.type) {
    case types.FETCH_CURRENT_BOOKING:
      Object.assign(state.loading, { booking: true, addons: true, insurance: true });
      state.checkinJourneys = castDraft(action.data.checkinJourneys);
      break;
    case types.UPDATE_BOOKING:
      state.loading.booking = true;
      break;
    case types.SET_CURRENT_BOOKING:
      update(state, seedFromBooking(original(state), action.data));
      state.loading.booking = false;
      break;
    case types.REFRESH_BOOKING: {
      const records = recordsOf(state);
      if (records) update(state, refresh(records, action.data));
      break;
    }
    case types.RECALL_CHOICES: {
      const records = recordsOf(state);
      if (!records) break;
      update(state, { ...action.data, ...refresh({ ...records, ...action.data }, records.currentBooking) });
      break;
    }
    case types.NAVIGATE_TO:
      state.loading.booking = false;
      break;

    case types.FETCH_SEAT_MAPS:
      state.seatMap = [];
      state.loading.seatmap = true;
      break;
    case types.SET_SEAT_MAPS:
      update(state, { seatMap: action.data });
      state.loading.seatmap = false;
      break;
    case types.SET_SELECTED_SEATS:
      chooseSeat(state, action.data);
      break;
    case types.ASK_FOR_SEATS:
      state.askedSeats.push(...action.data);
      break;

    case types.EMPTY_SEAT_FARE:
      state.loading.emptySeatFare = true;
      break;
    case types.SET_EMPTY_SEAT_FARE:
      state.emptySeatFare = action.data;
      state.loading.emptySeatFare = false;
      break;
    case types.SET_EMPTY_SEAT_STATIONS:
      state.emptySeatFareData.push(action.data.fare);
      break;
    case types.SET_EMPTY_ADJACENT_SEATS:
      blockSeats(state, action.data);
      break;

    case types.GET_AVAILABLE_SSRS:
      state.loading.addons = true;
      break;
    case types.SET_BOOKING_SSRS: {
      const records = recordsOf(state);
      if (records) update(state, seedFromOffers(records, action.data));
      break;
    }
    case types.SET_AVAILABLE_SSRS_LOADER:
      state.loading.addons = false;
      break;

    case types.ADD_SSR:
    case types.ADD_HOT_MEALS_SSR:
      ssrs.addSsr(state, action.data);
      break;
    case types.ADD_SSR_FOR_MULTIPLE_PAX:
      for (const currentUserCode of action.data.paxKeys) ssrs.addSsr(state, { ...action.data, currentUserCode });
      break;
    case types.DELETE_SSR:
    case types.DELETE_HOT_MEALS_SSR:
      ssrs.deleteSsr(state, action.data);
      break;
    case types.DELETE_MULTIPLE_SSRS:
      ssrs.deleteSsrs(state, action.data);
      break;
    case types.DELETE_SSR_FOR_MULTIPLE_PAX: {
      const records = recordsOf(state);
      if (records) ssrs.deleteForPassengers(state, records.currentBooking, action.data);
      break;
    }
    case types.ADD_WHEEL_CHAIR_SSR:
      ssrs.addWheelchair(state, action.data);
      break;
    case types.ADD_WHEEL_CHAIR_COMMENTS:
      ssrs.describeWheelchair(state, action.data, { comments: action.data.input });
      break;
    case types.ADD_WHEEL_CHAIR_NUMBER:
      ssrs.describeWheelchair(state, action.data, { number: action.data.input });
      break;
    case types.ADD_WHEEL_CHAIR_COUNTRY_CODE:
      ssrs.describeWheelchair(state, action.data, { selectedCountryDetails: action.data.input });
      break;

    case types.TOGGLE_TARLA_MAX_SSR_SEGMENT: {
      const records = recordsOf(state);
      if (records) update(state, { mealsBeforeTarlaMax: keepMealsOfFare(records, action.data) });
      toggleTarlaMax(state, action.data);
      break;
    }
    case types.TOGGLE_AUTO_CHECKIN_OPTION:
      toggleAutoCheckin(state, action.data);
      break;

    case types.SET_TARLA_MAX_FLOW_DESKTOP:
      switchSubFlow(state, 'tarlaMax', action.data);
      break;
    case types.SET_SEAT_MEAL_COMBO_FLOW_STATUS:
      switchSubFlow(state, 'seatMealCombo', action.data);
      break;
    case types.SET_TARLA_PLUS_FLOW_STATUS:
      switchSubFlow(state, 'tarlaPlus', action.data);
      break;
    case types.SET_HOT_MEALS_FLOW_STATUS:
      switchSubFlow(state, 'hotMeals', action.data);
      break;
    case types.SET_CHOOSE_SEATS_FLOW_STATUS:
      switchSubFlow(state, 'chooseSeats', action.data);
      break;

    case types.SET_INSURANCE_FEE:
      state.loading.insurance = false;
      break;
    case types.SET_TRAVEL_INSURANCE_META:
      repriceInsurance(state, action.data);
      break;
    case types.SET_ZERO_CANCELLATION_TNC:
      state.isZeroCancellationTnCChecked = action.data.state;
      break;
    case types.OPT_INSURANCE: {
      const records = recordsOf(state);
      if (records) update(state, { insurance: insuranceOf(records, action.data) });
      break;
    }
    case types.SET_TRAVELLERS_DOBS_INSURANCE: {
      const { travellersDobList } = action.data;
      const records = recordsOf(state);
      update(state, { travellersDobList });
      if (records) update(state, { insurance: insuranceOf({ ...records, travellersDobList }, TAKEN) });
      break;
    }

    case types.SET_CURRENCY_CONVERSION_DATA:
      repriceInsurance(state, { currencyConversionData: action.data });
      break;
    case types.SET_CURRENCY_CONVERSION_DATA_TO_INR:
      state.currencyConversionDataToINR = action.data;
      break;

    case types.RESET_STATE:
      return castDraft(initialState);
  }
}, initialState);
