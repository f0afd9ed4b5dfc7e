import type { Place } from '#/types/addons';
import type { Booking, Journey, Passenger } from '#/types/booking';
import { getDepartureInstant } from '#/utils/booking/flight';
import { extractTarlaFlexData } from '#/utils/booking/productClasses';
import { marketOf } from '#/utils/booking/segments';
import { priceText } from '#/utils/currency';
import { HOUR } from '#/utils/durations';
import { addSSR, deleteSSR } from './actions';
import { type CancellationCover, canBeCovered, isCover, isOfInsuredAge } from './rules/cancellationCovers';
import { isPaid } from './rules/paid';
import { type PassengerOnBoard, passengersOnBoard } from './rules/passengersOnBoard';
import { heldSsrs, keysOf, refuseTap } from './rules/tapSteps';
import type { AddonsFlow, LoadedAddons } from './types';

/** Services for a whole journey, which a passenger has or has not. */
export type TickType = 'prevo' | 'blueRibbonBag' | 'assurance' | CancellationCover;

const NAMES: Readonly<Record<TickType, string>> = {
  prevo: 'Prevo',
  blueRibbonBag: 'Holdsafe',
  assurance: 'TarlaAssurance',
  zeroCancellation: 'Zero Cancellation',
  tarlaCredit: 'TarlaCredit',
};

/** The whole party has it or nobody, so that one tick does for all. */
const isForAll = (type: TickType) => type === 'tarlaCredit';

/** Whether one passenger has the service on a journey. */
export interface JourneyTick extends Place {
  readonly journeyName: string;
  readonly price: number;
  readonly infoText: string;
  readonly warning?: string;
  readonly isSelected: boolean;
  readonly isDisabled: boolean;
}

interface PassengerTicks {
  /** Missing where the ticks are for all. */
  readonly passenger?: Passenger;
  readonly ticks: readonly JourneyTick[];
}

const offerOf = ({ availableSSRs }: LoadedAddons, type: TickType, journeyKey: string) =>
  availableSSRs[type]?.[journeyKey]?.ssrs[0];

function describe(type: TickType, price: string) {
  if (type === 'blueRibbonBag') return `${price.replace(' ', '')}(incl.18% GST)`;
  return isCover(type) ? `${price} (incl.18% GST)` : `${NAMES[type]} (${price})`;
}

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

const leavesSoon = (booking: Booking, journey: Journey, now: Date) =>
  getDepartureInstant(booking, journey).getTime() - now.getTime() < 24 * HOUR;

/** Why the service is shown to the passenger, but not sold. */
function warningFor({ currentBooking }: LoadedAddons, type: TickType, onBoard: PassengerOnBoard, now: Date) {
  if (type === 'blueRibbonBag' && leavesSoon(currentBooking, onBoard.journey, now)) {
    return 'Service not Available before 24 hours flight scheduled flights';
  }
  return type === 'zeroCancellation' && !isOfInsuredAge(currentBooking, onBoard)
    ? 'Zero Cancellation is available for the age group of 3 Months to 70 Years'
    : undefined;
}

/** Everybody whom the flow concerns, with a tick for each journey on which the service is sold. */
export function readTicks(addons: LoadedAddons, addonsFlow: AddonsFlow, type: TickType, now = new Date()) {
  const { currentBooking } = addons;
  const onBoardAll = passengersOnBoard(addons, addonsFlow);
  /** On any flight of the journey. */
  const isFirstAnyway = ({ journeyKey, passengerKey }: Place) =>
    onBoardAll.some(
      (place) => place.journeyKey === journeyKey && place.passengerKey === passengerKey && hasPriority(addons, place),
    );

  const readTick = (onBoard: PassengerOnBoard): JourneyTick | [] => {
    const { journey, journeyKey, segmentKey, passengerKey, ssrs } = onBoard;
    const offer = offerOf(addons, type, journeyKey)?.passengersAvailability[passengerKey];
    if (!offer) return [];
    if (isCover(type) && !canBeCovered(addons, onBoard, type, now)) return [];
    const warning = warningFor(addons, type, onBoard, now);
    return {
      journeyKey,
      segmentKey,
      passengerKey,
      journeyName: marketOf(journey, ' - '),
      price: offer.price,
      infoText: describe(type, priceText(currentBooking.currencyCode, offer.price)),
      warning,
      isSelected: Boolean(ssrs[type]?.[0]?.ssrKey),
      isDisabled: warning !== undefined || (type === 'prevo' && isFirstAnyway(onBoard)),
    };
  };

  const ticks = onBoardAll.filter(({ journey, segment }) => segment === journey.segments[0]).flatMap(readTick);
  const rows = Object.values(currentBooking.passengers)
    .map((passenger): PassengerTicks => {
      const own = ticks.filter(({ passengerKey }) => passengerKey === passenger.passengerKey);
      return { passenger, ticks: own };
    })
    .filter((row) => row.ticks.length > 0);
  return isForAll(type) ? rows.slice(0, 1).map((row): PassengerTicks => ({ ticks: row.ticks })) : rows;
}

/** What a tap on a tick changes. */
export function tapTick(addons: LoadedAddons, addonsFlow: AddonsFlow, type: TickType, place: Place) {
  const offer = offerOf(addons, type, place.journeyKey);
  if (!offer) return [];
  const [held] = heldSsrs(addons, place, type);
  if (held && isPaid(addonsFlow, held)) {
    const name = NAMES[type];
    return [
      refuseTap(`cannot_remove_SSR_${place.passengerKey}`, `${name} fee is already paid`, `Cannot remove ${name}`),
    ];
  }
  const passengerKeys = isForAll(type) ? Object.keys(addons.currentBooking.passengers) : [place.passengerKey];
  return passengerKeys.map((passengerKey) => {
    const data = { ...keysOf({ ...place, passengerKey }), ssrType: type, ssrDetails: offer };
    return held ? deleteSSR(data) : addSSR(data);
  });
}
