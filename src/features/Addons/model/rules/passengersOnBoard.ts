import type { BundlePaxMap, Place, SelectedSeat, SelectedSsr, SsrsByType } from '#/types/addons';
import type { Journey, Segment } from '#/types/booking';
import { marketOf } from '#/utils/booking/segments';
import { MEAL_SSR_KEY } from '#/utils/booking/ssrCodes';
import { nameOf } from '#/utils/booking/travellerNames';
import type { AddonsFlow, LoadedAddons } from '../types';

/** A passenger on one of the flights that the traveller can add something to. */
export interface PassengerOnBoard extends Place {
  readonly journey: Journey;
  readonly segment: Segment;
  /** Without a `unitKey` none is chosen. */
  readonly seat: SelectedSeat;
  readonly ssrs: SsrsByType;
  /** The meals chosen for each leg, in the order of the flight. */
  readonly legMeals: readonly (readonly SelectedSsr[])[];
}

/** A changed booking offers add-ons on its new flights alone, check-in for those who check in. */
function travellersOn(
  { currentBooking: { passengers }, journeysAhead }: LoadedAddons,
  { flow, checkinJourneys }: AddonsFlow,
  { journeyKey, segments: [first] }: Journey,
) {
  if (!journeysAhead.includes(journeyKey)) return [];
  if (flow === 'webCheckInFlow') {
    const chosen = checkinJourneys.find((selection) => selection.journeyKey === journeyKey);
    return chosen?.segments[0]?.passengers ?? [];
  }
  return flow === 'modificationFlow' && !first?.isConfirming ? [] : Object.keys(passengers);
}

/** Everybody whom the flow concerns, once for each of their flights, with what is chosen for them. */
export function passengersOnBoard(addons: LoadedAddons, addonsFlow: AddonsFlow): readonly PassengerOnBoard[] {
  const { currentBooking, selectedSeats, selectedSSRs, selectedSSRsLegLevel } = addons;

  return currentBooking.journeys.flatMap((journey) => {
    const passengerKeys = travellersOn(addons, addonsFlow, journey);
    const { journeyKey } = journey;
    return journey.segments.flatMap((segment) => {
      const { segmentKey, legs } = segment;
      return passengerKeys.map((passengerKey) => ({
        journeyKey,
        segmentKey,
        passengerKey,
        journey,
        segment,
        seat: selectedSeats[journeyKey]?.[segmentKey]?.[passengerKey] ?? {},
        ssrs: selectedSSRs[journeyKey]?.[segmentKey]?.[passengerKey] ?? {},
        legMeals: legs.map(
          ({ legKey }) =>
            selectedSSRsLegLevel[journeyKey]?.[segmentKey]?.[legKey]?.[passengerKey]?.[MEAL_SSR_KEY] ?? [],
        ),
      }));
    });
  });
}

/** Whether the passenger has a bundle on the flight. */
export const isMember = (members: BundlePaxMap, { segmentKey, passengerKey }: Place) =>
  members[segmentKey]?.includes(passengerKey) ?? false;

export const hasSeat = ({ seat }: PassengerOnBoard) => Boolean(seat.unitKey);

/** The meals that a bundle brings stand with the other add-ons, those that are bought with the legs. */
export const hasMealOf = ({ ssrs }: PassengerOnBoard, codes: readonly string[]) =>
  ssrs[MEAL_SSR_KEY]?.some(({ ssrCode }) => codes.includes(ssrCode)) ?? false;

/** The flights as messages name them, with those who are meant, unless it is everybody: "DEL - BOM (Ms Asha Rao)". */
export function flightLabels({ currentBooking }: LoadedAddons, concerned: readonly PassengerOnBoard[]) {
  const everybody = Object.values(currentBooking.passengers);
  return [...new Set(concerned.map(({ segment }) => segment))].map((segment) => {
    const onFlight = concerned.filter((passenger) => passenger.segment === segment);
    const meant = everybody.filter(({ passengerKey }) => onFlight.some((place) => place.passengerKey === passengerKey));
    const names = meant.length < everybody.length ? ` (${meant.map(nameOf).join(', ')})` : '';
    return marketOf(segment, ' - ') + names;
  });
}
