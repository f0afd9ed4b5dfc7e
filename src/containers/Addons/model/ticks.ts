import type { AddonType, Place } from '#/types/addons';
import type { Journey, Passenger } from '#/types/booking';
import { extractTarlaFlexData } from '#/utils/booking/productClasses';
import { findSegment, holdsSsr, marketOf } from '#/utils/booking/segments';
import { isCancelled } from '#/utils/booking/selectionPrices';
import { isSSRSold } from '#/utils/booking/ssrSold';
import { currencySymbol } from '#/utils/currency';
import { HOUR } from '#/utils/durations';
import { addSSR, deleteSSR } from './actions';
import { type PassengerOnBoard, passengersOnBoard } from './rules/passengersOnBoard';
import { keysOf, refuse } from './rules/tapSteps';
import type { AddonsFlow, LoadedAddons } from './types';

/** Services for a whole journey, which a passenger has or has not. */
export type TickType = Extract<AddonType, 'prevo' | 'blueRibbonBag' | 'assurance'>;

const NAMES: Readonly<Record<TickType, string>> = {
  prevo: 'Prevo',
  blueRibbonBag: 'Holdsafe',
  assurance: 'TarlaAssurance',
};

/** Whether one passenger has the service on a journey. */
export interface JourneyTick extends Place {
  readonly journeyName: string;
  readonly price: number;
  readonly infoText: string;
  readonly warning?: string;
  readonly isSelected: boolean;
  readonly isDisabled: boolean;
}

export interface PassengerTicks {
  readonly passenger: Passenger;
  readonly ticks: readonly JourneyTick[];
}

const offerOf = ({ availableSSRs }: LoadedAddons, type: TickType, journeyKey: string) =>
  availableSSRs[type]?.[journeyKey]?.ssrs[0];

const describe = (type: TickType, symbol: string, price: number) =>
  type === 'blueRibbonBag' ? `${symbol}${price}(incl.18% GST)` : `${NAMES[type]} (${symbol} ${price})`;

/** TarlaMax and TarlaPlus bring the same priority as Prevo. */
function hasPriority(addons: LoadedAddons, { journeyKey, segmentKey, passengerKey, seat }: PassengerOnBoard) {
  const { tarlaFlexFareJourneys } = extractTarlaFlexData(addons.currentBooking);
  const isIn = (members: readonly string[] = []) => members.includes(passengerKey);
  return (
    (tarlaFlexFareJourneys.length > 0 &&
      !tarlaFlexFareJourneys.includes(journeyKey) &&
      isIn(addons.tarlaMaxAddonPax[segmentKey])) ||
    (seat.unitKey !== undefined && addons.tarlaMaxSeats[segmentKey]?.includes(seat.unitKey)) ||
    isIn(addons.tarlaPlusComboAddonSegments[segmentKey])
  );
}

const TOO_LATE = 'Service not Available before 24 hours flight scheduled flights';

const leavesSoon = ({ designator }: Journey, now: Date) =>
  new Date(designator.departure).getTime() - now.getTime() < 24 * HOUR;

/** Everybody whom the flow concerns, with a tick for each journey on which the service is sold. */
export function readTicks(addons: LoadedAddons, road: AddonsFlow, type: TickType, now = new Date()) {
  const { currentBooking } = addons;
  const symbol = currencySymbol(currentBooking.currencyCode);

  const readTick = (onBoard: PassengerOnBoard): JourneyTick | [] => {
    const { journey, journeyKey, segmentKey, passengerKey, ssrs } = onBoard;
    const offer = offerOf(addons, type, journeyKey)?.passengersAvailability[passengerKey];
    if (!offer || isCancelled(journey)) return [];
    const isTooLate = type === 'blueRibbonBag' && leavesSoon(journey, now);
    return {
      journeyKey,
      segmentKey,
      passengerKey,
      journeyName: marketOf(journey, ' - '),
      price: offer.price,
      infoText: describe(type, symbol, offer.price),
      warning: isTooLate ? TOO_LATE : undefined,
      isSelected: Boolean(ssrs[type]?.[0]?.ssrKey),
      isDisabled: isTooLate || (type === 'prevo' && hasPriority(addons, onBoard)),
    };
  };

  const ticks = passengersOnBoard(addons, road)
    .filter(({ journey, segment }) => segment === journey.segments[0])
    .flatMap(readTick);
  return Object.values(currentBooking.passengers)
    .map((passenger): PassengerTicks => {
      const own = ticks.filter(({ passengerKey }) => passengerKey === passenger.passengerKey);
      return { passenger, ticks: own };
    })
    .filter((row) => row.ticks.length > 0);
}

/** In a changed booking what was carried over is paid. */
function isPaid({ currentBooking }: LoadedAddons, { flow }: AddonsFlow, place: Place, ssrCode: string) {
  if (flow !== 'modificationFlow') return isSSRSold(currentBooking, place, ssrCode);
  const segment = findSegment(currentBooking, place.journeyKey, place.segmentKey);
  return (
    holdsSsr(segment, place.passengerKey, ssrCode) &&
    segment?.passengerSegment[place.passengerKey]?.ssrs.find((ssr) => ssr.ssrCode === ssrCode)?.isAddedInStateRebook ===
      true
  );
}

/** What a tap on a tick changes. */
export function tapTick(addons: LoadedAddons, road: AddonsFlow, type: TickType, place: Place) {
  const offer = offerOf(addons, type, place.journeyKey);
  if (!offer) return [];
  const slot = { ...keysOf(place), ssrType: type };
  const { journeyKey, segmentKey, passengerKey } = place;
  const isSelected = Boolean(addons.selectedSSRs[journeyKey]?.[segmentKey]?.[passengerKey]?.[type]?.length);
  if (!isSelected) return [addSSR({ ...slot, ssrDetails: offer })];
  if (!isPaid(addons, road, place, offer.ssrCode)) return [deleteSSR({ ...slot, ssrDetails: offer })];
  const name = NAMES[type];
  return [refuse(`cannot_remove_SSR_${passengerKey}`, `Cannot remove ${name}`, `${name} fee is already paid`)];
}
