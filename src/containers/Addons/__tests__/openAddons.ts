import { now, read } from '#/utils/booking/__tests__/samples';
import { offerTable } from '../../../../backend/domain/offerTable';
import type { Reservation } from '../../../../backend/domain/reservation';
import { seatMapsFor } from '../../../../backend/domain/seatMaps';
import { setBookingSSRs, setCurrentBooking } from '../model/actions';
import { initialState } from '../model/initialState';
import { addOnsReducer } from '../model/reducer';
import type { AddonsFlow, AddonsState, LoadedAddons } from '../model/types';

export type AddonsAction = Parameters<typeof addOnsReducer>[1];

/** The state after the actions. */
export const play = <State extends AddonsState>(state: State, ...actions: readonly AddonsAction[]) =>
  actions.reduce<AddonsState>(addOnsReducer, state) as State;

/** The add-ons page's state once a reservation is loaded with all that is offered for it. */
export function openAddons(
  reservation: Reservation,
  { flow, checkinJourneys }: AddonsFlow = { flow: 'bookingFlow', checkinJourneys: [] },
) {
  const booking = setCurrentBooking({
    bookingData: read(reservation),
    seatMapData: seatMapsFor(reservation),
    isInsuranceLocallyOpted: null,
    flow,
    checkinJourneys,
    now,
  });
  const offers = setBookingSSRs({ ssrs: offerTable(reservation, reservation.currencyCode), metaInfo: {} });
  return play(initialState as LoadedAddons, booking, offers);
}

/** The passengers of a reservation on each of its flights, in their order. */
export const placesOf = ({ currentBooking }: LoadedAddons) =>
  currentBooking.journeys.flatMap(({ journeyKey, segments }) =>
    segments.flatMap(({ segmentKey }) =>
      Object.keys(currentBooking.passengers).map((passengerKey) => ({ journeyKey, segmentKey, passengerKey })),
    ),
  );
