import type { AvailableSsrTable, Place, SelectedSeatTable, SelectedSsr, SsrOffer } from '#/types/addons';
import type { Journey, Segment } from '#/types/booking';
import { findJourney, findSegment, marketOf } from '#/utils/booking/segments';
import { nameOf } from '#/utils/booking/travellerNames';
import { type ErrorItem, notice } from '#/utils/errorItem';
import { BUNDLE_NAMES, comboOf } from '../rules/bundles/comboToggles';
import { isOnTarlaMax } from '../rules/bundles/tarlaMaxToggle';
import { isAt } from '../rules/committed';
import type { Step } from '../rules/playSteps';
import { keepBookedSeatsEmpty } from '../rules/seats/emptySeats';
import { loseSeat } from '../rules/seats/seatTap';
import { dropAdjacentSeats } from '../rules/tapSteps';
import type { AddonsFlow, LoadedAddons, SeatChange, SubFlow } from '../types';
import { type AdjacentSeatChange, adjacentSeatChanges } from './adjacentSeats';
import { passengerPlaces } from './places';
import { seatAt } from './seats';
import type { SsrChange } from './ssrs';

export const NOT_SAVED = {
  id: 'addons_not_saved',
  title: 'Your add-ons could not be saved',
  description: 'Nothing that you chose is lost. Please try again.',
};

/** There may be several names in it. */
const TIME_TO_READ = 20_000;

/** A seat to be chosen again. */
interface LostSeat {
  readonly place: Place;
  readonly subFlow: SubFlow;
  /** Takes it off the choice, with all that it brought. */
  readonly giveUp: readonly Step[];
}

/** What the backend refuses ends the saving: the rest may depend on it. */
export class Refused {
  readonly notice: ErrorItem;

  constructor(
    title: string,
    description: string,
    readonly lost?: LostSeat,
  ) {
    const { id } = NOT_SAVED;
    this.notice = notice(id, description, { title, duration: TIME_TO_READ });
  }
}

/** " for Ms Priya Sharma on DEL - BOM" */
function forWhom({ currentBooking }: LoadedAddons, passengerKey: string, flight: Segment | Journey | undefined) {
  const name = nameOf(currentBooking.passengers[passengerKey] ?? {});
  return (name && ` for ${name}`) + (flight ? ` on ${marketOf(flight, ' - ')}` : '');
}

const at = (addons: LoadedAddons, { journeyKey, segmentKey, passengerKey }: Place) =>
  forWhom(addons, passengerKey, findSegment(addons.currentBooking, journeyKey, segmentKey));

const designatorAt = (seats: SelectedSeatTable, place: Place) => seatAt(seats, place)?.unitDesignator;

const bundleOf = (addons: LoadedAddons, place: Place) =>
  isOnTarlaMax(addons, place) ? 'tarlaMax' : comboOf(addons, place);

function loseSeats(addons: LoadedAddons, places: readonly Place[], what: readonly string[], giveUp: readonly Step[]) {
  const [place] = places;
  return new Refused(
    'Please choose another seat',
    `Not available any more: ${what.join('; ')}. Nothing is booked yet, and the rest of your choice is kept.`,
    place && { place, subFlow: bundleOf(addons, place) ?? 'chooseSeats', giveUp },
  );
}

/** The old seats stay, but for those of the unseated. */
export function takenSeats(
  addons: LoadedAddons,
  addonsFlow: AddonsFlow,
  seats: readonly SeatChange[],
  unseated: readonly SeatChange[] = [],
) {
  const extraSeats = adjacentSeatChanges(addons);
  const describe = (place: Place) => {
    const bundle = bundleOf(addons, place);
    const kept = unseated.some(isAt(place)) ? undefined : designatorAt(addons.storedSeats, place);
    const beside = extraSeats.find(
      ({ journeyKey, passengerKey }) => journeyKey === place.journeyKey && passengerKey === place.passengerKey,
    )?.chosen;
    return [
      bundle ? `${BUNDLE_NAMES[bundle]} with seat ` : 'seat ',
      designatorAt(addons.selectedSeats, place),
      beside ? ` and the empty ${beside.seats.join(' and ')} beside it` : '',
      at(addons, place),
      kept ? ` (${kept} stays)` : '',
    ].join('');
  };
  return loseSeats(
    addons,
    seats,
    seats.map(describe),
    seats.map((place) => (current) => loseSeat(current, addonsFlow, place)),
  );
}

export function takenEmptySeats(addons: LoadedAddons, changes: readonly AdjacentSeatChange[]) {
  const places = changes.map(({ journeyKey, passengerKey }) => {
    const [flight] = findJourney(addons.currentBooking, journeyKey)?.segments ?? [];
    return { journeyKey, passengerKey, segmentKey: flight?.segmentKey ?? '' };
  });
  return loseSeats(
    addons,
    places,
    places.map((place, index) => `${changes[index]?.chosen?.seats.join(' and ')} beside the seat${at(addons, place)}`),
    places.flatMap((place) => [
      (current) => dropAdjacentSeats(current, place),
      (current) => keepBookedSeatsEmpty(current, place),
    ]),
  );
}

const offersIn = ({ tarlaMaxSSRs, ...groups }: AvailableSsrTable): readonly SsrOffer[] =>
  [...Object.values(groups), ...Object.values(tarlaMaxSSRs ?? {})]
    .flatMap((group) => Object.values(group ?? {}))
    .flatMap((entry) => [entry, ...('legs' in entry ? Object.values(entry.legs ?? {}) : [])])
    .flatMap(({ ssrs }) => ssrs);

const titleOf = ({ availableSSRs }: LoadedAddons, { ssrCode, name }: SelectedSsr) =>
  name ?? offersIn(availableSSRs).find((offer) => offer.ssrCode === ssrCode)?.name ?? ssrCode;

const CHECK = 'Please check your add-ons';

const KEPT = 'could not be taken off. Please try again, or choose it again to keep it.';

export function keptSsr(addons: LoadedAddons, ssr: SelectedSsr) {
  const place = passengerPlaces(addons.currentBooking).find(({ journeyKey, segmentKey, passengerKey }) =>
    Object.values(addons.storedSSRs[journeyKey]?.[segmentKey]?.[passengerKey] ?? {})
      .flat()
      .some(({ ssrKey }) => ssrKey === ssr.ssrKey),
  );
  return new Refused(CHECK, `${titleOf(addons, ssr)}${place ? at(addons, place) : ''} ${KEPT}`);
}

export const keptSeats = (addons: LoadedAddons, seats: readonly SeatChange[]) =>
  new Refused(
    CHECK,
    `${seats.map((seat) => `Seat ${designatorAt(addons.storedSeats, seat)}${at(addons, seat)}`).join('; ')} ${KEPT}`,
  );

export const keptInsurance = () => new Refused(CHECK, `Your travel insurance ${KEPT}`);

/** What is not on sale any more; undefined where that doesn't explain the refusal. */
export function soldOut(addons: LoadedAddons, changes: readonly SsrChange[], offers: AvailableSsrTable) {
  const onSale = offersIn(offers).filter(({ available }) => available > 0);
  const missing = changes.flatMap(({ journey, passengerKey, added }) =>
    added
      .filter(
        ({ ssrKey }) =>
          ssrKey && !onSale.some((offer) => offer.passengersAvailability[passengerKey]?.ssrKey === ssrKey),
      )
      .map((ssr) => titleOf(addons, ssr) + forWhom(addons, passengerKey, journey)),
  );
  return missing.length > 0
    ? new Refused(CHECK, `Not on sale any more: ${missing.join('; ')}. Please take it off your choice.`)
    : undefined;
}
