import type { addError } from '#/features/App/model/actions';
import type { AddonType, Place } from '#/types/addons';
import { now, read } from '#/utils/booking/__tests__/samples';
import { offerTable } from '../../../../backend/domain/offerTable';
import type { Reservation } from '../../../../backend/domain/reservation';
import { seatMapsFor } from '../../../../backend/domain/seatMaps';
import { addSSR, setAddonsBooking, setBookingSSRs, setSelectedSeats } from '../model/actions';
import { initialState } from '../model/initialState';
import { addOnsReducer } from '../model/reducer';
import type { AddonsFlow, AddonsState, LoadedAddons } from '../model/types';

type AddonsAction = Parameters<typeof addOnsReducer>[1];

const isForAddons = (action: AddonsAction | ReturnType<typeof addError>): action is AddonsAction =>
  action.type !== 'app/App/ADD_ERROR';

/** The state after the actions; messages to the traveller leave no trace in it. */
export const play = <State extends AddonsState>(
  state: State,
  ...actions: readonly (AddonsAction | ReturnType<typeof addError>)[]
) => actions.filter(isForAddons).reduce<AddonsState>(addOnsReducer, state) as State;

/** The add-ons page's state once a reservation is loaded with all that is offered for it. */
export function openAddons(
  reservation: Reservation,
  { flow, checkinJourneys }: AddonsFlow = { flow: 'bookingFlow', checkinJourneys: [] },
) {
  const booking = setAddonsBooking({
    bookingData: read(reservation),
    seatMapData: seatMapsFor(reservation),
    travellersDobList: [],
    flow,
    checkinJourneys,
    now,
  });
  const offers = setBookingSSRs({ ssrs: offerTable(reservation, reservation.currencyCode, now), metaInfo: {} });
  return play(initialState as LoadedAddons, booking, offers);
}

/** The passengers of a reservation on each of its flights, in their order. */
export const placesOf = ({ currentBooking }: LoadedAddons) =>
  currentBooking.journeys.flatMap(({ journeyKey, segments }) =>
    segments.flatMap(({ segmentKey }) =>
      Object.keys(currentBooking.passengers).map((passengerKey) => ({ journeyKey, segmentKey, passengerKey })),
    ),
  );

/** The reservation with another fare for its flights. */
export const withFare = (reservation: Reservation, productClass: string): Reservation => ({
  ...reservation,
  journeys: reservation.journeys.map((journey) => ({ ...journey, fare: { ...journey.fare, productClass } })),
});

const slotOf = ({ journeyKey, segmentKey, passengerKey }: Place, ssrType: AddonType) => ({
  currentJourneyKey: journeyKey,
  currentSegmentKey: segmentKey,
  currentUserCode: passengerKey,
  ssrType,
});

export const sit = ({ journeyKey, segmentKey, passengerKey }: Place, seatType: readonly string[] = []) =>
  setSelectedSeats({
    currentJourneyKey: journeyKey,
    currentSegmentKey: segmentKey,
    selectedPassenger: passengerKey,
    seatInfo: { unitKey: `seat of ${passengerKey}`, unitDesignator: '9C', seatType },
  });

function offer({ availableSSRs }: LoadedAddons, { segmentKey }: Place, kind: 'seatMealCombo' | 'meals', code: string) {
  const found = availableSSRs[kind]?.[segmentKey]?.ssrs.find(({ ssrCode }) => ssrCode === code);
  if (!found) throw new Error(`No ${code}`);
  return found;
}

export const combo = (addons: LoadedAddons, place: Place) =>
  addSSR({ ...slotOf(place, 'seatMealCombo'), ssrDetails: offer(addons, place, 'seatMealCombo', 'STML') });

/** A meal of a bundle. */
export const meal = (addons: LoadedAddons, place: Place, code: string) =>
  addSSR({ ...slotOf(place, 'meals'), ssrDetails: offer(addons, place, 'meals', code) });
