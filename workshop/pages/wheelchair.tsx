/*
 * Shows the wheelchair form and the details of its reason for one passenger of a one-way booking,
 * which is opened once when the module loads. The component reads the add-ons through
 * `useSelector`, while both forms and the country choice write through one `change` function. That
 * function turns a decision into actions on the same store, which then renders the forms again.
 */
import { useSelector } from 'react-redux';
import { findSelected, placeOf } from '#/features/Addons/model/paxStrip';
import {
  type Change,
  chooseContactCountry,
  contactCountryOf,
  wheelChairTabs,
} from '#/features/Addons/model/rules/wheelchairChoice';
import { selectLoadedAddons } from '#/features/Addons/model/selectors';
import { WheelChairForm } from '#/features/Addons/WheelChair/WheelChairForm';
import { CountryChoice } from '#/shared/CountryChoice';
import type { WheelChairReason } from '#/types/config';
import { MetaInfoContext } from '#/utils/appContexts';
import { metaInfo } from '../../backend/data/metaInfo';
import { WheelChairDetails } from '../addons/WheelChairDetails';
import { openAddons, store } from '../openAddons';
import { Sample } from '../Sample';
import { withApp } from '../withApp';

/**
 * Replaces the reasons of `metaInfo` for this page. Between them the entries have a category with
 * subcategories, one without, and a reason with no category at all.
 */
const reasonsForWheelChair: readonly WheelChairReason[] = [
  {
    id: '1',
    name: 'Medical Reason',
    category: [{ code: 'INJURY', subCategory: [{ code: 'LEG' }, { code: 'BACK' }] }, { code: 'FREETEXT' }],
  },
  { id: '2', name: 'Senior Citizen' },
];

const addonsFlow = openAddons({ recordLocator: 'ONEWAY', flow: 'bookingFlow', paid: '' });

/** The categories of a reason and the contact number, for which the screen of the add-ons doesn't ask. */
function Wheelchair() {
  const addons = useSelector(selectLoadedAddons);
  // Stops at the first part that is missing, so nothing is drawn until there are add-ons, a flow
  // and a passenger.
  const passenger = addons && addonsFlow && findSelected(wheelChairTabs(addons, addonsFlow), undefined);
  if (!passenger) return null;

  const place = placeOf(passenger);
  const change: Change = (decide) => {
    // Reads the store at the time of the call rather than using `addons` from the last render, so
    // that a second change before the next render builds on the first.
    const current = selectLoadedAddons(store.getState());
    if (current) for (const action of decide(current, place)) store.dispatch(action);
  };
  return (
    <MetaInfoContext value={{ ...metaInfo, reasonsForWheelChair }}>
      <CountryChoice
        current={contactCountryOf(addons, place)}
        onChoose={(country) => change((current, at) => chooseContactCountry(current, at, country))}
      >
        <Sample title="A wheelchair, its reason in detail">
          <div style={{ maxWidth: 480 }}>
            <WheelChairForm place={place} change={change} />
            <WheelChairDetails place={place} change={change} />
          </div>
        </Sample>
      </CountryChoice>
    </MetaInfoContext>
  );
}

export default withApp(store, Wheelchair);
