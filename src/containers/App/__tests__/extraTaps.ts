import * as actions from '#/containers/Addons/model/actions';
import { bagTap } from '#/containers/Addons/model/rules/bagTap';
import { mealTap } from '#/containers/Addons/model/rules/meals/mealTap';
import { type PassengerOnBoard, passengersOnBoard } from '#/containers/Addons/model/rules/passengersOnBoard';
import { emptySeatOffer, keepSeatsEmpty } from '#/containers/Addons/model/rules/seats/emptySeats';
import { type SeatTapStep, seatTap } from '#/containers/Addons/model/rules/seats/seatTap';
import { selectLoadedAddons } from '#/containers/Addons/model/selectors';
import { tapTick } from '#/containers/Addons/model/ticks';
import type { AddonsFlow } from '#/containers/Addons/model/types';
import type { TestApp } from '#/testing/startTestApp';
import { isFlying } from '#/utils/booking/cancelledFlights';
import { metaInfo } from '../../../../backend/data/metaInfo';

/** Picks one of several things, undefined of none. */
export type Pick = <Thing>(things: readonly Thing[]) => Thing | undefined;

/** The add-ons' pages, as far as taps on them go. */
export function openExtras(app: TestApp, road: AddonsFlow, pick: Pick) {
  const read = () => {
    const addons = selectLoadedAddons(app.state());
    if (!addons) throw new Error('The add-ons are not loaded');
    return addons;
  };
  const send = (taps: readonly Parameters<typeof app.dispatch>[0][]) => {
    for (const tap of taps) app.dispatch(tap);
  };

  const onBoard = () => passengersOnBoard(read(), road).filter(({ journey }) => journey.segments.every(isFlying));

  /** Takes or gives back something for a passenger on a flight. Where it isn't offered, nothing happens. */
  const taps: Readonly<Record<string, (place: PassengerOnBoard) => unknown>> = {
    bag: (place) => {
      const offer = pick(read().availableSSRs.baggage?.[place.journeyKey]?.ssrs ?? []);
      if (offer) send(bagTap(read(), road, place, 'baggage', offer).actions);
    },
    meal: (place) => {
      const legs = read().availableSSRs.meals?.[place.segmentKey]?.legs ?? {};
      const [legKey, leg] = pick(Object.entries(legs)) ?? [];
      const offer = pick(leg?.ssrs ?? []);
      if (offer)
        send(mealTap(read(), road, { ...place, legKey }, offer, pick(['more', 'more', 'less'] as const)).actions);
    },
    priority: (place) => send(tapTick(read(), road, 'prevo', place)),
    seat: (place) => takeSeat(place),
    emptyRow: async (place) => {
      const alongside = onBoard().filter(({ segmentKey, seat }) => segmentKey === place.segmentKey && !seat.unitKey);
      for (const other of alongside) if (other.passengerKey !== place.passengerKey) await takeSeat(other);
      if ((await takeSeat(place, pickSeat(place, /[AF]$/))) !== 'offerEmptySeats') return;
      const kinds = emptySeatOffer(read(), place).isRowEmpty ? (['adjacentSeat', 'entireRow'] as const) : [];
      send(keepSeatsEmpty(read(), road, place, pick(kinds) ?? 'adjacentSeat'));
    },
  };

  async function takeSeat(place: PassengerOnBoard, designator = pickSeat(place), settled: readonly SeatTapStep[] = []) {
    const { actions: steps, next } = seatTap(read(), road, place, designator, metaInfo, settled);
    send(steps);
    if (next !== 'awaitSeatFare') return next;
    await app.until(({ addons }) => !addons.loading.emptySeatFare);
    return takeSeat(place, designator, [...settled, next]);
  }

  function pickSeat({ journey, segment }: PassengerOnBoard, column = /./) {
    const flights = read().currentBooking.journeys.flatMap(({ segments }) => segments);
    send([actions.setSeatMaps(journey.segments.map((flight) => read().seatMapAll[flights.indexOf(flight)] ?? {}))]);
    const rows = Object.values(read().seatMap[journey.segments.indexOf(segment)]?.rows ?? {});
    const open = rows
      .flat()
      .filter(({ availability, designator = '' }) => availability === 5 && column.test(designator));
    return pick(open)?.designator ?? '';
  }

  return {
    read,
    tap: async () => {
      const [name, tap] = pick(Object.entries(taps)) ?? [];
      const place = pick(onBoard());
      if (tap && place) await tap(place);
      return name;
    },
  };
}
