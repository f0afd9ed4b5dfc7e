/*
 * Offers buttons for three store actions and shows beside them what each one changed. The shared
 * store is made ready while the module loads: it gets the check-in and search reducers, the
 * check-in saga, an open booking with add-ons and a list of flights. After that the components
 * only dispatch and read back through selectors, so the texts show what the reducers and sagas
 * made of an action and not what the button assumed.
 */
import { useSelector } from 'react-redux';
import { CButton } from '#/components/CButton';
import { Text } from '#/components/Text';
import { deleteMultipleSSRs } from '#/features/Addons/model/actions';
import { passengersOnBoard } from '#/features/Addons/model/rules/passengersOnBoard';
import { keysOf } from '#/features/Addons/model/rules/tapSteps';
import { selectLoadedAddons } from '#/features/Addons/model/selectors';
import { setFlights } from '#/features/SearchPage/model/actions';
import { formatSearchResults } from '#/features/SearchPage/model/rules/formatSearchResults';
import { selectFlights } from '#/features/SearchPage/model/selectors';
import { autoCheckinForBooking, fetchBookingByPNRDetails } from '#/features/WebCheckIn/model/actions';
import { webCheckinReducer } from '#/features/WebCheckIn/model/reducer';
import { selectCheckin } from '#/features/WebCheckIn/model/selectors';
import { WebCheckInSaga } from '#/features/WebCheckIn/saga';
import { defaultMetaInfo } from '#/utils/config/defaultMetaInfo';
import { dateUtils } from '#/utils/dateUtils';
import { findFlights } from '../../backend/domain/availability';
import { getWebCheckinPassengers } from '../bookingRules/checkIn';
import { openAddons, store } from '../openAddons';
import { Sample, Samples } from '../Sample';
import { FILTER_ALL_FLIGHTS, FILTER_DIRECT_FLIGHTS, filteringReducer, setFilter } from '../search/filterFlights';
import { withApp } from '../withApp';

// The reducer and the saga belong together: buttons dispatch requests, the saga carries them out,
// and AutomaticCheckIn reads the result from the state.
store.inject('checkin', webCheckinReducer);
store.runSaga(WebCheckInSaga);
/**
 * Kept because Meals needs the flow to find who is on board. It is undefined when there is no
 * sample booking at all.
 */
const addonsFlow = openAddons({ recordLocator: 'EXTRAS', flow: 'tripDetailsFlow', paid: '' });

// The reducer has to be in place before the flights are dispatched below, or they would be lost.
// This one also handles the setFilter that Filter sends.
store.inject('search', filteringReducer);
const now = new Date();
/**
 * One adult, one way, a week from today, so that the date lies ahead whenever the page is opened.
 */
const order = {
  originStationCode: 'DEL',
  destinationStationCode: 'BOM',
  onWardDate: dateUtils.format(dateUtils.addDays(now, 7), 'YYYY-MM-DD'),
  currency: 'INR',
  pax: { adult: 1, child: 0, infant: 0, srCitizen: 0 },
};
// findFlights is called directly, without a request, and its answer is brought into the form the
// search state holds.
store.dispatch(setFlights(formatSearchResults(findFlights(order, now), defaultMetaInfo)));

/**
 * The buttons are meant to be pressed in order, since the second names a passenger of the booking
 * that the first one opens.
 */
function AutomaticCheckIn() {
  // The booking has no journeys until it is loaded, and the text stays blank until then. After
  // that an empty list of names reads 'nobody', which tells an open booking without check-ins from
  // one not opened.
  const { currentBooking: booking } = useSelector(selectCheckin);
  return (
    <Sample title="Leaves a passenger's check-in to the airline">
      <CButton
        actionText="Open OPENED"
        onPress={() => store.dispatch(fetchBookingByPNRDetails({ pnr: 'OPENED', lastName: 'Sharma' }))}
      />
      <CButton
        actionText="Leave it to the airline"
        onPress={() => store.dispatch(autoCheckinForBooking({ passengerKey: 'passenger2' }))}
      />
      <Text>{booking.journeys && `Checked in: ${getWebCheckinPassengers(booking).join(', ') || 'nobody'}`}</Text>
    </Sample>
  );
}

function Meals() {
  const addons = useSelector(selectLoadedAddons);
  // Only the first passenger on the first segment is used. Without loaded add-ons or a flow the
  // list is empty, place is undefined and nothing is drawn.
  const [place] = addons && addonsFlow ? passengersOnBoard(addons, addonsFlow) : [];
  if (!addons || !place) return null;
  const { journeyKey, segmentKey, passengerKey } = place;
  // Any level of the selection may be missing where nothing was chosen, and that counts as no
  // meals.
  const meals = addons.selectedSSRs[journeyKey]?.[segmentKey]?.[passengerKey]?.meals ?? [];
  // An index is the meal's place in the list as it stands now, so two meals give 0 and 1. The list
  // is made anew at each render and so follows the selection after a removal.
  const ssrsToBeDeleted = meals.map((ssrDetails, ssrIndex) => ({ ssrIndex, ssrDetails }));
  return (
    <Sample title="Takes several meals off at once">
      <Text>{`Meals: ${meals.map(({ ssrCode }) => ssrCode).join(', ') || 'none'}`}</Text>
      <CButton
        actionText="Take them off"
        onPress={() => store.dispatch(deleteMultipleSSRs({ ...keysOf(place), ssrType: 'meals', ssrsToBeDeleted }))}
      />
    </Sample>
  );
}

function Filter() {
  // The order is one way, so its only trip is at index 0. Before there are results this counts as
  // no flights.
  const flights = useSelector(selectFlights).trips?.[0]?.journeysAvailable ?? [];
  // The index has to be that of the trip counted above, or the number would not follow the
  // buttons.
  const filter = (value: string) => store.dispatch(setFilter({ tripIndex: 0, value }));
  return (
    <Sample title="Leaves out flights with a stop">
      <Text>{`${flights.length} flights`}</Text>
      <CButton actionText="Direct flights" onPress={() => filter(FILTER_DIRECT_FLIGHTS)} />
      <CButton actionText="All flights" onPress={() => filter(FILTER_ALL_FLIGHTS)} />
    </Sample>
  );
}

const Actions = () => (
  <Samples width={360}>
    <AutomaticCheckIn />
    <Meals />
    <Filter />
  </Samples>
);

/** What the features can do, and no page of theirs asks for. */
export default withApp(store, Actions);
