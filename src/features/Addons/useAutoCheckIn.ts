import { useStore } from 'react-redux';
import type { AppState } from '#/features/App/model/appState';
import { useAddonsFlow } from './AddonsContext';
import { switchAutoCheckIn } from './model/autoCheckIn';
import { selectLoadedAddons } from './model/selectors';

/** Switches the airline's choice of seats for all who check in. */
export function useAutoCheckIn() {
  const store = useStore<AppState>();
  const addonsFlow = useAddonsFlow();
  return (isOn: boolean) => {
    const addons = selectLoadedAddons(store.getState());
    for (const action of addons ? switchAutoCheckIn(addons, addonsFlow, isOn) : []) store.dispatch(action);
  };
}
