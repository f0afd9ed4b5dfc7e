import { useDispatch } from 'react-redux';
import { navigation } from '#/platform/navigation';
import type { EditedPlace } from '../AddonScreen/usePaxStrip';
import { useAddonsRoad } from '../AddonsContext';
import type { Choice } from '../model/choices';
import { beginSubFlow } from '../model/subFlows';
import type { SubFlow } from '../model/types';

export interface AddonScreen {
  readonly path: string;
  /** Tells the screen which card it was opened from. */
  readonly subFlow?: SubFlow;
}

const toEdited = ({ segmentKey, legKey, passengerKey }: Choice): EditedPlace => ({
  data: { currentSegmentKey: segmentKey, currentLegKey: legKey, paxKey: passengerKey },
});

/** Opens the screen of a card, on the passenger and flight that are to be changed. */
export function useAddonScreens() {
  const dispatch = useDispatch();
  const { listPath } = useAddonsRoad();
  return ({ path, subFlow }: AddonScreen, choice?: Choice) => {
    if (subFlow) dispatch(beginSubFlow(subFlow));
    navigation.push(`${listPath}/${path}`, choice && toEdited(choice));
  };
}
