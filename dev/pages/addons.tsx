/*
 * Shows an add-on screen outside its usual flow, fed with a sample booking. The query string holds
 * the whole choice of screen, booking and flow, and the links at the top rewrite one part of it at
 * a time. A change of booking or flow makes an effect fill the store through open, which returns
 * the context that the screen needs. The screen is first mounted only when that context exists, so
 * it finds its booking in the store.
 */
import { useEffect, useState } from 'react';
import { Provider } from 'react-redux';
import { Link, useSearchParams } from 'react-router-dom';
import { AddonsContext } from '#/containers/Addons/AddonsContext';
import Meals from '#/containers/Addons/Meals';
import { setBookingSSRs, setCurrentBooking } from '#/containers/Addons/model/actions';
import { addOnsReducer } from '#/containers/Addons/model/reducer';
import type { AddonsFlow } from '#/containers/Addons/model/types';
import { configureStore } from '#/containers/App/store';
import { attachRouter } from '#/platform/navigation';
import { createRouter, RouterProvider } from '#/platform/router';
import type { TripFlow } from '#/types/flow';
import { MealsMetaInfoContext, MetaInfoContext } from '#/utils/appContexts';
import { defaultMealsMetaInfo } from '#/utils/config/defaultMealsMetaInfo';
import { mealCategories, mealSettings } from '../../backend/data/meals';
import { metaInfo } from '../../backend/data/metaInfo';
import { toBooking } from '../../backend/domain/bookingRecord';
import { offerTable } from '../../backend/domain/offerTable';
import { sampleReservations } from '../../backend/domain/sampleReservations';
import { seatMapsFor } from '../../backend/domain/seatMaps';

/**
 * One moment for the whole page: the samples, the booking made from them and the state in the
 * store all count from it.
 */
const now = new Date();
/**
 * A sample without journeys has no flight to sell add-ons for, so it isn't offered.
 */
const reservations = sampleReservations(now).filter(({ journeys }) => journeys.length > 0);
const mealsMetaInfo = { ...defaultMealsMetaInfo, meals: mealCategories, mealsSetting: { meals: mealSettings } };

/**
 * The keys serve both as values of the screen parameter and as link texts; a further screen needs
 * only an entry here.
 */
const screens: Readonly<Record<string, React.ComponentType>> = { meals: Meals };
const flows: readonly TripFlow[] = ['bookingFlow', 'tripDetailsFlow', 'webCheckInFlow', 'modificationFlow'];

const store = configureStore();
// The add-ons state must have its reducer before open dispatches the booking and its offers.
store.inject('addons', addOnsReducer);

/** The add-ons of a sample booking, as if its page had loaded them. */
function open(recordLocator: string | null, flow: TripFlow): AddonsFlow {
  // A missing or unknown record locator falls back to the first sample, so the page also works
  // without a query.
  const sample = reservations.find((reservation) => reservation.recordLocator === recordLocator) ?? reservations[0];
  // With no sample at all nothing is dispatched, yet the flow is still returned and the screen is
  // mounted.
  if (!sample) return { flow, checkinJourneys: [] };
  // While booking, nothing is committed yet, so the copy loses its record locator and payments.
  // The other flows take the sample as it is.
  const reservation = flow === 'bookingFlow' ? { ...sample, recordLocator: null, payments: [] } : sample;
  const bookingData = toBooking(reservation, now);
  // Puts every passenger of the booking on every segment, as if all had been picked for check-in.
  const checkinJourneys = bookingData.journeys.map(({ journeyKey, segments }) => ({
    journeyKey,
    segments: segments.map(({ segmentKey }) => ({ segmentKey, passengers: Object.keys(bookingData.passengers) })),
  }));
  const seatMapData = seatMapsFor(reservation);
  // Only web check-in gets the picked journeys; for the other flows the list stays empty even
  // though it was worked out above.
  const road = { flow, checkinJourneys: flow === 'webCheckInFlow' ? checkinJourneys : [] };
  store.dispatch(setCurrentBooking({ bookingData, seatMapData, isInsuranceLocallyOpted: null, now, ...road }));
  store.dispatch(setBookingSSRs({ ssrs: offerTable(reservation, reservation.currencyCode), metaInfo }));
  return road;
}

/**
 * Works on a copy, because the current query is shared with the other links. From
 * '?booking=RETURN&flow=bookingFlow', setting flow to webCheckInFlow gives
 * '?booking=RETURN&flow=webCheckInFlow', so the other choices survive.
 */
const linkTo = (query: URLSearchParams, name: string, value: string) => {
  const next = new URLSearchParams(query);
  next.set(name, value);
  return `?${next}`;
};

function Choice({ name, values }: { name: string; values: readonly string[] }) {
  const [query] = useSearchParams();
  return (
    <p style={{ margin: '4px 8px', fontSize: 12 }}>
      {values.map((value) => (
        <Link
          key={value}
          to={linkTo(query, name, value)}
          style={{ marginRight: 8, fontWeight: query.get(name) === value ? 700 : 400 }}
        >
          {value}
        </Link>
      ))}
    </p>
  );
}

/** Any add-on screen with a sample booking, on the chosen road. */
function Addons() {
  const [query] = useSearchParams();
  const [road, setRoad] = useState<AddonsFlow>();
  const booking = query.get('booking');
  // Searching the known flows, rather than casting the parameter, keeps any other text out: it
  // becomes bookingFlow.
  const flow = flows.find((candidate) => candidate === query.get('flow')) ?? 'bookingFlow';
  // Filling the store is a side effect and so waits until after rendering. Choosing another screen
  // alone doesn't load the booking again.
  useEffect(() => setRoad(open(booking, flow)), [booking, flow]);
  const Screen = screens[query.get('screen') ?? ''] ?? Meals;

  return (
    <MetaInfoContext value={metaInfo}>
      <MealsMetaInfoContext value={mealsMetaInfo}>
        <div style={{ display: 'flex', flexDirection: 'column', height: '100vh' }}>
          <Choice name="screen" values={Object.keys(screens)} />
          <Choice name="booking" values={reservations.map(({ recordLocator }) => recordLocator ?? '')} />
          <Choice name="flow" values={flows} />
          {road && (
            <AddonsContext value={{ ...road, listPath: '' }}>
              <Screen key={query.toString()} />
            </AddonsContext>
          )}
        </div>
      </MealsMetaInfoContext>
    </MetaInfoContext>
  );
}

/**
 * One route takes every path, since only the query tells the views apart.
 */
const router = createRouter([{ path: '*', element: <Addons /> }]);
attachRouter(router);

export default () => (
  <Provider store={store}>
    <RouterProvider router={router} future={{ v7_startTransition: false }} />
  </Provider>
);
