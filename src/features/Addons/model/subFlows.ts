import {
  setChooseSeatsFlowStatus,
  setHotMealFlowStatus,
  setSeatMealComboFlowStatus,
  setTarlaMaxFlowDesktop,
  setTarlaPlusFlowStatus,
} from './actions';
import type { SubFlow } from './types';

const SWITCHES = {
  tarlaMax: setTarlaMaxFlowDesktop,
  seatMealCombo: setSeatMealComboFlowStatus,
  tarlaPlus: setTarlaPlusFlowStatus,
  hotMeals: setHotMealFlowStatus,
  chooseSeats: setChooseSeatsFlowStatus,
} as const satisfies Record<SubFlow, (isOn: boolean) => unknown>;

export const beginSubFlow = (subFlow: SubFlow) => SWITCHES[subFlow](true);
export const endSubFlow = (subFlow: SubFlow) => SWITCHES[subFlow](false);
