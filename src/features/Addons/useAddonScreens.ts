import { useDispatch, useStore } from 'react-redux';
import { useLocation } from 'react-router';
import type { AppState } from '#/features/App/model/appState';
import { navigation } from '#/platform/navigation';
import { useBeforeDrawing } from '#/utils/useOnChange';
import type { EditedPlace } from './AddonScreen/usePaxStrip';
import { useAddonsFlow } from './AddonsContext';
import type { AddonScreen } from './model/rules/gap';
import type { MealPlace } from './model/rules/meals/heldMeals';
import { selectAddons } from './model/selectors';
import { beginSubFlow } from './model/subFlows';
import type { SubFlow } from './model/types';

/** Stands in the history with the screen's address. */
interface Opening extends EditedPlace {
  readonly subFlow: SubFlow | null;
}

const toEdited = ({ segmentKey, legKey, passengerKey }: MealPlace): EditedPlace => ({
  data: { currentSegmentKey: segmentKey, currentLegKey: legKey, paxKey: passengerKey },
});

/** Opens the screen of a card, on the passenger and flight that are to be changed. */
export function useAddonScreens() {
  const store = useStore<AppState>();
  const { listPath } = useAddonsFlow();
  return ({ path, subFlow, place, query }: AddonScreen, go = navigation.push) => {
    const opening: Opening = {
      openedAt: Date.now(),
      ...(place && toEdited(place)),
      subFlow: subFlow ?? selectAddons(store.getState()).subFlow,
    };
    const pathname = `${listPath}/${path}`;
    const here = navigation.location();
    if (here.pathname === pathname) navigation.replace({ pathname, search: query ?? here.search }, opening);
    else go({ pathname, search: query }, opening);
  };
}

/** Tells each screen its card before it is painted, also after a reload and the browser's Forward. */
export function useOpenedCard() {
  const dispatch = useDispatch();
  const { key, state }: { key: string; state: Partial<Opening> | null } = useLocation();

  useBeforeDrawing([key], () => {
    if (state?.subFlow) dispatch(beginSubFlow(state.subFlow));
  });
}
