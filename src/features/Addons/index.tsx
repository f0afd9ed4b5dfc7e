import { useParams, useResolvedPath } from 'react-router';
import { FeatureState } from '#/shared/FeatureState';
import type { CheckinSelection } from '#/types/checkin';
import type { TripFlow } from '#/types/flow';
import { AddonsContext } from './AddonsContext';
import { AddonsPage } from './AddonsPage';
import { addOnsReducer } from './model/reducer';
import { addonsSaga } from './saga';

const NOBODY: readonly CheckinSelection[] = [];

type Props = {
  flow: TripFlow;
  /** Who checks in; empty in all other flows. */
  checkinJourneys?: readonly CheckinSelection[];
};

/** What can be added to a booked flight: seats, meals, baggage and services. */
export default function AddOns({ flow, checkinJourneys = NOBODY }: Props) {
  const { pathname } = useResolvedPath('.');
  const { '*': screen } = useParams();
  const listPath = screen ? pathname.slice(0, -screen.length - 1) : pathname;
  return (
    <FeatureState name="addons" reducer={addOnsReducer} saga={addonsSaga}>
      <AddonsContext value={{ flow, checkinJourneys, listPath }}>
        <AddonsPage />
      </AddonsContext>
    </FeatureState>
  );
}
