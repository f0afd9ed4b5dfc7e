import type { addError } from '#/features/App/model/actions';
import { ADD_ERROR } from '#/features/App/model/constants';
import { addOnsReducer } from '../reducer';
import type { AddonsState, LoadedAddons } from '../types';

type AddonsAction = Parameters<typeof addOnsReducer>[1];
type TapAction = AddonsAction | ReturnType<typeof addError>;

export type Step = (addons: LoadedAddons) => readonly TapAction[];

const isOfAddons = (action: TapAction): action is AddonsAction => action.type !== ADD_ERROR;

/** The actions of several steps, each worked out on the state that the ones before it leave. */
export function playSteps(addons: LoadedAddons, steps: readonly Step[]) {
  let state = addons;
  return steps.flatMap((step) => {
    const actions = step(state);
    const next = actions.filter(isOfAddons).reduce<AddonsState>(addOnsReducer, state);
    state = { ...next, currentBooking: addons.currentBooking };
    return actions;
  });
}
