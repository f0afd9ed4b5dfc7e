import type { EmptySeatFareRequest } from '#/types/addonRequests';
import type { Place } from '#/types/addons';
import type { Segment } from '#/types/booking';
import type { FeatureConfig, MetaInfo } from '#/types/config';
import type { SeatUnit, SegmentSeatMap } from '#/types/seatMap';
import { sum } from '#/utils/booking/charges';
import { getBaseFare } from '#/utils/booking/fares';
import { getDepartureInstant } from '#/utils/booking/flight';
import { findJourney } from '#/utils/booking/segments';
import { ADJACENT_SEAT, ADJACENT_SEAT_SSR_CODE1, ADJACENT_SEAT_SSR_CODE2 } from '#/utils/booking/ssrCodes';
import { dateUtils } from '#/utils/dateUtils';
import { addSSR, deleteSSR, setEmptyAdjacentSeats } from '../../actions';
import type { AddonsFlow, LoadedAddons } from '../../types';
import { heldSsrs, keysOf, refuseTap } from '../tapSteps';
import { cabinFor, isOpen, lookOf } from './cabin';

// Seats that stay empty beside a passenger: the next one, or the rest of the row up to the aisle.

/** One seat, or both others of a row of three. */
export type EmptySeatKind = 'adjacentSeat' | 'entireRow';

/** The seats from a window to the aisle; none in a wide cabin, where they aren't sold so. */
export function halfRowAt({ rows = {} }: SegmentSeatMap, designator: string | undefined) {
  const row = Object.values(rows).find((seats) => seats.some((seat) => seat.designator === designator)) ?? [];
  const half = row.length / 2;
  if (half > 3) return [];
  const isRight = row.findIndex((seat) => seat.designator === designator) >= half;
  return isRight ? row.slice(half) : row.slice(0, half);
}

const othersOf = (halfRow: readonly SeatUnit[], designator: string | undefined) =>
  halfRow.filter((seat) => seat.designator !== designator);

/** The seat that may stay empty beside one at the window or the aisle. A middle seat has none. */
export function neighbourOf(halfRow: readonly SeatUnit[], designator: string | undefined) {
  const [first, second, third] = halfRow;
  if (!third) return othersOf(halfRow, designator)[0];
  return first?.designator === designator || third.designator === designator ? second : undefined;
}

/** The flight of a journey without a stop; on others no seat is kept empty, nor where that isn't offered. */
function findDirectFlight({ currentBooking, availableSSRs }: LoadedAddons, { journeyKey }: Place) {
  const { segments = [] } = findJourney(currentBooking, journeyKey) ?? {};
  const [flight] = segments;
  const isOffered = availableSSRs.journey?.[journeyKey]?.ssrs.length;
  return isOffered && segments.length === 1 && flight?.legs.length === 1 ? flight : undefined;
}

const findFare = ({ emptySeatFareData }: LoadedAddons, { designator }: Segment) =>
  emptySeatFareData.find(
    ({ Depature, Arrival }) => Depature === designator.origin && Arrival === designator.destination,
  )?.fareData;

/** Classes in which seats aren't kept empty. */
const CLASSES_WITHOUT_OFFER = ['Z', 'G', 'GD'];

/** The saver fare under the name by which empty seats are priced. */
const PRODUCT_CLASSES: Readonly<Record<string, string>> = { XA: 'RS' };

/** What to ask the backend for before empty seats can be offered on the flight; undefined when it is known, or no use. */
export function emptySeatFareRequest(
  addons: LoadedAddons,
  place: Place,
  { disableEmptyAdjacentAPI }: Pick<FeatureConfig, 'disableEmptyAdjacentAPI'>,
): EmptySeatFareRequest | undefined {
  const flight = findDirectFlight(addons, place);
  const fare = flight?.fares[0];
  if (!flight || !fare || findFare(addons, flight)) return undefined;
  if (disableEmptyAdjacentAPI || CLASSES_WITHOUT_OFFER.includes(fare.classOfService)) return undefined;

  const { contacts, currencyCode, passengers } = addons.currentBooking;
  const { origin, destination, departure } = flight.designator;
  return {
    DepatureStation: origin,
    ArrivalStation: destination,
    DepatureDate: dateUtils.format(departure, 'DMMMYYYY').toUpperCase(),
    Flightnumber: flight.identifier.identifier,
    CurrencyCode: currencyCode,
    PaxContactno: contacts.P?.phoneNumbers[0]?.number ?? '',
    EmailAddress: contacts.P?.emailAddress ?? '',
    ProductClass: PRODUCT_CLASSES[fare.productClass] ?? fare.productClass,
    ExistingBaseFare: sum(fare.passengerFares.map(({ serviceCharges }) => getBaseFare(serviceCharges).amount)),
    PaxCount: Object.keys(passengers).length,
  };
}

/** The price of one empty seat on the flight, while it can be had. */
export function emptySeatPrice(
  addons: LoadedAddons,
  place: Place,
  { emptyAdjacentSeat }: Pick<MetaInfo, 'emptyAdjacentSeat'>,
  now = new Date(),
) {
  const flight = findDirectFlight(addons, place);
  const [firstJourney] = addons.currentBooking.journeys;
  if (!flight || !firstJourney || !emptyAdjacentSeat) return 0;
  const minutesLeft = dateUtils.differenceInMinutes(getDepartureInstant(addons.currentBooking, firstJourney), now);
  return minutesLeft >= emptyAdjacentSeat.timeDuration ? (findFare(addons, flight)?.TotalDiscountedFare ?? 0) : 0;
}

/** What can stay empty beside the passenger's seat. */
export function emptySeatOffer(addons: LoadedAddons, place: Place) {
  const cabin = cabinFor(addons, place);
  const own = addons.selectedSeats[place.journeyKey]?.[place.segmentKey]?.[place.passengerKey]?.unitDesignator;
  const halfRow = halfRowAt(cabin.map, own);
  const others = othersOf(halfRow, own);
  const neighbour = neighbourOf(halfRow, own);
  return {
    halfRow,
    isRowEmpty: others.every((seat) => isOpen(lookOf(cabin, seat))),
    adjacentSeat: neighbour ? [neighbour] : [],
    entireRow: others,
  };
}

/** Goes back to the empty seats that the booking holds beside the passenger. */
export function keepBookedSeatsEmpty(addons: LoadedAddons, place: Place) {
  const { journeyKey, passengerKey } = place;
  const seatInfo = addons.emptyAdjacentSeatsApi[journeyKey]?.[passengerKey];
  const [ssrDetails] = heldSsrs({ selectedSSRs: addons.storedSSRs }, place, ADJACENT_SEAT);
  const isHeld = heldSsrs(addons, place, ADJACENT_SEAT).length > 0;
  return [
    seatInfo ? setEmptyAdjacentSeats({ currentJourneyKey: journeyKey, selectedPassenger: passengerKey, seatInfo }) : [],
    ssrDetails && !isHeld ? addSSR({ ...keysOf(place), ssrType: ADJACENT_SEAT, ssrDetails }) : [],
  ].flat();
}

export function keepSeatsEmpty(addons: LoadedAddons, { flow }: AddonsFlow, place: Place, kind: EmptySeatKind) {
  const { journeyKey, passengerKey } = place;
  const seats = emptySeatOffer(addons, place)[kind].flatMap(({ designator }) => designator ?? []);

  const code = seats.length === 2 ? ADJACENT_SEAT_SSR_CODE2 : ADJACENT_SEAT_SSR_CODE1;
  const offer = addons.availableSSRs.journey?.[journeyKey]?.ssrs.find(({ ssrCode }) => ssrCode === code);
  const flight = findDirectFlight(addons, place);
  const fare = flight && findFare(addons, flight);
  if (!offer || !fare || seats.length === 0) return [];

  const [held] = heldSsrs(addons, place, ADJACENT_SEAT);
  if (held && flow === 'tripDetailsFlow') {
    const id = `cannot_add_AdjacentSeat_${passengerKey}`;
    return [refuseTap(id, 'Adjacent Seats is already added.', 'Cannot Add Adjacent Seats')];
  }
  const slot = { ...keysOf(place), ssrType: ADJACENT_SEAT } as const;
  const { name, passengerTypeCode } = addons.currentBooking.passengers[passengerKey] ?? {};
  const booked = addons.emptyAdjacentSeatsApi[journeyKey]?.[passengerKey];
  if (booked?.seats.join() === seats.join()) return keepBookedSeatsEmpty(addons, place);
  return [
    setEmptyAdjacentSeats({
      currentJourneyKey: journeyKey,
      selectedPassenger: passengerKey,
      seatInfo: {
        seats,
        TXNID: fare.TXNID,
        PseudoPNR: null,
        totalAmount: seats.length * fare.TotalDiscountedFare,
        paxInfo: {
          PaxFirstName: name?.first ?? '',
          PaxLastName: name?.last ?? '',
          PaxTitle: name?.title ?? '',
          PaxType: passengerTypeCode ?? '',
        },
      },
    }),
    ...(held ? [deleteSSR({ ...slot, ssrDetails: held, ssrIndex: 0 })] : []),
    addSSR({ ...slot, ssrDetails: offer }),
  ];
}
