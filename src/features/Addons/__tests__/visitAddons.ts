import { bookFlights } from '#/api/bookings';
import { retrieveBooking } from '#/api/openBooking';
import { searchFlights } from '#/api/search';
import { attachRouter, navigation } from '#/platform/navigation';
import { createRouter } from '#/platform/router';
import { startTestApp } from '#/testing/startTestApp';
import { createBackend } from '../../../../backend';
import { metaInfo } from '../../../../backend/data/metaInfo';
import { fetchCurrentBooking } from '../model/actions';
import { addOnsReducer } from '../model/reducer';
import { selectLoadedAddons } from '../model/selectors';
import type { AddonsFlow } from '../model/types';
import { addonsSaga } from '../saga';

export const addonsFlow: AddonsFlow = { flow: 'bookingFlow', checkinJourneys: [] };

export { metaInfo };

const now = new Date('2024-03-05T06:00:00Z');

export interface Trip {
  readonly from: string;
  readonly to: string;
  readonly isReturn?: boolean;
  readonly changesPlanes?: boolean;
  /** The product class of the fare; the cheapest one without it. */
  readonly fare?: string;
}

async function bookTrip({ from, to, isReturn = false, changesPlanes = false, fare }: Trip) {
  const { data: found } = await searchFlights({
    originStationCode: from,
    destinationStationCode: to,
    onWardDate: '2024-03-20',
    returnDate: isReturn ? '2024-03-22' : '',
    currency: 'INR',
    pax: { adult: 2, child: 0, infant: 0, srCitizen: 0 },
  });
  const keys = found.trips.flatMap((trip) => {
    const journey = trip?.journeysAvailable.find(({ segments }) => segments.length > 1 === changesPlanes);
    const fareAvailabilityKey = Object.keys(journey?.fares ?? {}).find(
      (key) => fare === undefined || found.faresAvailable[key]?.productClass === fare,
    );
    return journey && fareAvailabilityKey ? { journeyKey: journey.journeyKey, fareAvailabilityKey } : [];
  });
  await bookFlights({
    passengers: { types: [{ count: 2, type: 'ADT' }] },
    keys,
    currencyCode: 'INR',
    infantCount: 0,
  });
  return addonsFlow;
}

/** Starts the check-in of everybody on a booked trip. */
async function startCheckin(pnr: string): Promise<AddonsFlow> {
  const data = await retrieveBooking({ pnr, lastName: 'Sharma' });
  const passengers = Object.keys(data.passengers);
  const checkinJourneys = data.journeys.map(({ journeyKey, segments }) => ({
    journeyKey,
    segments: segments.map(({ segmentKey }) => ({ segmentKey, passengers })),
  }));
  return { flow: 'webCheckInFlow', checkinJourneys };
}

async function openTrip(pnr: string): Promise<AddonsFlow> {
  await retrieveBooking({ pnr, lastName: 'Sharma' });
  return { flow: 'tripDetailsFlow', checkinJourneys: [] };
}

export type Visit = Trip | { readonly checkin: string } | { readonly booked: string };

function start(visit: Visit) {
  if ('checkin' in visit) return startCheckin(visit.checkin);
  return 'booked' in visit ? openTrip(visit.booked) : bookTrip(visit);
}

/** Opens the add-ons of a new trip for two, of a booked one, or of one that is checked in, on a stand-in backend. */
export async function visitAddons(visit: Visit) {
  const app = await startTestApp({ backend: createBackend({ now: () => now }), signedOn: true });
  const router = createRouter([{ path: '*', element: null }]);
  attachRouter(router);
  navigation.replace('/booking/addons');
  app.store.inject('addons', addOnsReducer);
  app.store.runSaga(addonsSaga);
  const ownFlow = await start(visit);

  const open = async () => {
    app.dispatch(fetchCurrentBooking({ ...ownFlow, metaInfo }));
    await app.until(({ addons: { loading } }) => !loading.booking && !loading.addons && !loading.insurance);
  };
  await open();
  return {
    ...app,
    open,
    addonsFlow: ownFlow,
    path: () => router.state.location.pathname,
    addons: () => {
      const addons = selectLoadedAddons(app.state());
      if (!addons) throw new Error('The add-ons are not loaded');
      return addons;
    },
  };
}
