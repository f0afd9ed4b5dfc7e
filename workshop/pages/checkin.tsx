/*
 * Shows the sample booking flight by flight, with tick boxes for the passengers and the buttons
 * that start a check-in. A tick is dispatched to the store, comes back through selectCheckin, and
 * then decides the look of the button and what the navigation helpers are given. One route catches
 * any path with the same page, so the pathname printed on top shows where a button has led. The
 * reducer and the router are put in place while the module loads, ahead of the first render.
 */
import { useState } from 'react';
import { Provider, useDispatch, useSelector } from 'react-redux';
import { useLocation } from 'react-router-dom';
import { CButton } from '#/components/CButton';
import { Checkbox } from '#/components/Checkbox';
import { configureStore } from '#/features/App/store';
import { setSelectedPassengerKeys } from '#/features/WebCheckIn/model/actions';
import { webCheckinReducer } from '#/features/WebCheckIn/model/reducer';
import { selectCheckin } from '#/features/WebCheckIn/model/selectors';
import { attachRouter } from '#/platform/navigation';
import { createRouter, RouterProvider } from '#/platform/router';
import { AddonTnCs } from '#/shared/AddonTnCs';
import type { Segment } from '#/types/booking';
import { isSeatsAutoAssignedForSegment } from '#/utils/booking/checkIn';
import { marketOf } from '#/utils/booking/segments';
import { nameOf } from '#/utils/booking/travellerNames';
import { getButtonType, navigateFromCTA, navigateFromCTAA } from '../checkin/flightButton';
import { JourneyHeader } from '../checkin/JourneyHeader';
import { booking } from '../family';

const everybody = Object.values(booking.passengers);

const store = configureStore();
// The store starts without this part, so it is added before a Flight first reads it through
// selectCheckin.
store.inject('checkin', webCheckinReducer);

/** The ticks of a single flight, with "select all" and its buttons. */
function Flight({ segment }: { segment: Segment }) {
  const dispatch = useDispatch();
  // The picks cover the whole booking, by segment key. A Flight shows just its own, but hands the
  // full record to the navigation helpers.
  const { selectedPassengerKeys: picks } = useSelector(selectCheckin);
  const { segmentKey, isCheckinable } = segment;
  // A segment has no entry until something is stored for it, which counts as nobody ticked.
  const ticked = picks[segmentKey] ?? [];
  // The two flags about boarding passes are fixed here, so the look depends on the ticks, the size
  // of the party and the state of the segment.
  const buttonType = getButtonType({
    isPartialBoardingPassModalOpen: false,
    isCheckinable,
    isBoardingPassGenerated: false,
    selectedPassengerKeys: ticked,
    hasMultiplePassengers: everybody.length > 1,
    isSegmentAutoCheckedIn: isSeatsAutoAssignedForSegment(segment, booking),
  });
  // "Select all" sends the keys of the whole party in one action, whereas a single box sends one
  // paxKey. It shows as ticked when the number of ticks equals the number of passengers.
  const multiplePaxKey = everybody.map(({ passengerKey }) => passengerKey);
  return (
    <fieldset>
      <legend>{marketOf(segment, ' - ')}</legend>
      <Checkbox
        label="Select all"
        isSelected={ticked.length === everybody.length}
        onSelect={() => dispatch(setSelectedPassengerKeys({ segmentKey, multiplePaxKey }))}
      />
      {everybody.map((passenger) => (
        <Checkbox
          key={passenger.passengerKey}
          label={nameOf(passenger)}
          isSelected={ticked.includes(passenger.passengerKey)}
          onSelect={() => dispatch(setSelectedPassengerKeys({ segmentKey, paxKey: passenger.passengerKey }))}
        />
      ))}
      <CButton actionText="Check-in" buttonType={buttonType} onPress={() => navigateFromCTA(booking, segment, picks)} />
      <CButton actionText="This flight only" onPress={() => navigateFromCTAA(booking, segment, picks)} />
    </fieldset>
  );
}

function Checkin() {
  const { pathname } = useLocation();
  const [isNoticeOpen, setNoticeOpen] = useState(false);
  // Given to both callbacks of the notice, so either way out of it closes it.
  const close = () => setNoticeOpen(false);
  return (
    <div style={{ maxWidth: 500 }}>
      <p>{pathname}</p>
      {booking.journeys.map((journey) => (
        <div key={journey.journeyKey}>
          <JourneyHeader booking={booking} journey={journey} />
          {journey.segments.map((segment) => (
            <Flight key={segment.segmentKey} segment={segment} />
          ))}
        </div>
      ))}
      <CButton actionText="International notice" onPress={() => setNoticeOpen(true)} />
      {isNoticeOpen && (
        <AddonTnCs
          ssrId="webcInternational"
          setAddonTnCDetailsVisibility={close}
          setNavigationToTermsConditionsModal={close}
        />
      )}
    </div>
  );
}

const router = createRouter([{ path: '*', element: <Checkin /> }]);
// The check-in helpers are called without a navigate function, so the navigation module has to be
// told which router to drive.
attachRouter(router);

export default () => (
  <Provider store={store}>
    <RouterProvider router={router} future={{ v7_startTransition: false }} />
  </Provider>
);
