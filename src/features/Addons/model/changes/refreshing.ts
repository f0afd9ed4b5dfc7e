import type { BundlePaxMap, EmptyAdjacentSeatEntry, Place, SelectedSeat, SsrsByType } from '#/types/addons';
import type { Booking } from '#/types/booking';
import type { ByKey } from '#/types/byKey';
import { extractTarlaMaxData, getSeatMealComboData, getTarlaPlusComboData } from '#/utils/booking/bundles';
import { tabulate, tabulateSegments } from '#/utils/booking/segments';
import { getAddonsFromBookingsInAddonsPage, getAddonsLeglevelFromBookings } from '#/utils/booking/soldAddons';
import { mapValues } from '#/utils/mapValues';
import { readCommitted } from '../rules/committed';
import { knownSeat, seatAt } from '../sync/seats';
import { chosenOn, difference } from '../sync/ssrs';
import type { AddonsState, LoadedAddons } from '../types';
import { readBooked } from './seeding';

// Two people may have one trip open. What the traveller has changed is the difference to the booking as the page last
// showed it. Whatever else is different by now was changed elsewhere, and holds. Yet only a commit takes anything off the
// choice: without one, what this page has sent is missing because the trip was opened anew.

type EmptySeats = ByKey<EmptyAdjacentSeatEntry>;

const isBookedSince = (shown: Booking, booking: Booking) => shown.info.modifiedDate !== booking.info.modifiedDate;

/** Without what was sent and not booked: nobody else's commit takes that off the choice. */
const withoutUnbooked = (booking: Booking): Booking => ({
  ...booking,
  journeys: booking.journeys.map((journey) => ({
    ...journey,
    segments: journey.segments.map((segment) => ({
      ...segment,
      passengerSegment: mapValues(segment.passengerSegment, (held) => ({
        ...held,
        seats: held.seats.filter(({ isaddedInState }) => !isaddedInState),
        ssrs: held.ssrs.filter(({ isConfirmed }) => isConfirmed),
      })),
    })),
  })),
});

/** One list of a passenger's choices, brought up to date. `booked` is the same list as the booking alone fills it. */
function followSsrs(addons: LoadedAddons, now: Pick<LoadedAddons, 'currentBooking' | 'storedSSRs'>, place: Place) {
  const { journeyKey, segmentKey, passengerKey } = place;
  const [before, after] = [addons, now].map(({ storedSSRs }) => storedSSRs[journeyKey]?.[segmentKey]?.[passengerKey]);
  const isBooked = isBookedSince(addons.currentBooking, now.currentBooking);

  return (chosen: SsrsByType = {}, booked: SsrsByType = {}): SsrsByType =>
    mapValues(booked, (held, type) => {
      const [was = [], is = [], own = []] = [before?.[type], after?.[type], chosenOn(addons, place, type)];
      // Without a commit, what is paid and was missing had made room for something dearer.
      const more = difference(is, was).filter(({ isConfirmed }) => isBooked || !isConfirmed);
      const added = difference(more, difference(own, was));
      const gone = isBooked ? difference(was, is) : [];
      const removed = difference(gone, difference(was, own));
      return [...difference(chosen[type] ?? [], removed), ...difference(held, difference(held, added))];
    });
}

/** Where both have changed it, the traveller's own choice stays: whether it can be had is seen when it is sent. */
const follow =
  <T>(identify: (thing: T | undefined) => string | undefined) =>
  (isBooked: boolean, was: T | undefined, is: T | undefined, chosen: T | undefined) => {
    const [before, choice] = [identify(was), identify(chosen)];
    const isOwn = choice !== undefined && !(isBooked && choice === before);
    return identify(is) === before || isOwn ? chosen : is;
  };

const followSeat = follow<SelectedSeat>((seat) => seat?.unitKey);
const followEmptySeat = follow<EmptyAdjacentSeatEntry>((entry) => entry?.seats.join() || undefined);

const followEmptySeats = (
  isBooked: boolean,
  was: EmptySeats = {},
  is: EmptySeats = {},
  chosen: EmptySeats = {},
): EmptySeats =>
  Object.fromEntries(
    Object.keys({ ...is, ...chosen }).flatMap((passengerKey) => {
      const seats = followEmptySeat(isBooked, was[passengerKey], is[passengerKey], chosen[passengerKey]);
      return seats ? [[passengerKey, seats]] : [];
    }),
  );

const without = (keys: readonly string[], others: readonly string[]) => keys.filter((key) => !others.includes(key));

const followKeys = (was: readonly string[] = [], is: readonly string[] = [], chosen: readonly string[] = []) => [
  ...without(chosen, without(was, is)),
  ...without(without(is, was), chosen),
];

const followMembers = (was: BundlePaxMap, is: BundlePaxMap, chosen: BundlePaxMap): BundlePaxMap =>
  mapValues({ ...is, ...chosen }, (_, segmentKey) => followKeys(was[segmentKey], is[segmentKey], chosen[segmentKey]));

/** The booking as it is now, with what the traveller has chosen on the page. */
export function refresh(page: LoadedAddons, booking: Booking): Partial<AddonsState> {
  const isBooked = isBookedSince(page.currentBooking, booking);
  const addons = isBooked ? { ...page, ...readBooked(withoutUnbooked(page.currentBooking)) } : page;
  const { currentBooking: shown, selectedSSRs, selectedSSRsLegLevel, tarlaMaxSeats } = addons;
  const now = readBooked(booking);
  const booked = getAddonsFromBookingsInAddonsPage(booking);
  const bookedOnLegs = getAddonsLeglevelFromBookings(booking, addons.availableSSRs);
  const known = isBooked ? shown : booking;
  const [wasMax, isMax] = [extractTarlaMaxData(known, tarlaMaxSeats), extractTarlaMaxData(booking, tarlaMaxSeats)];

  return {
    ...now,
    committed: isBooked ? readCommitted(booking) : addons.committed,
    selectedSSRs: tabulate(booking, (passengerKey, { segmentKey }, { journeyKey }) =>
      followSsrs(addons, now, { journeyKey, segmentKey, passengerKey })(
        selectedSSRs[journeyKey]?.[segmentKey]?.[passengerKey],
        booked[journeyKey]?.[segmentKey]?.[passengerKey],
      ),
    ),
    selectedSSRsLegLevel: tabulateSegments(booking, ({ segmentKey }, { journeyKey }) =>
      mapValues(bookedOnLegs[journeyKey]?.[segmentKey] ?? {}, (passengers, legKey) =>
        mapValues(passengers, (ssrs, passengerKey) =>
          followSsrs(addons, now, { journeyKey, segmentKey, passengerKey })(
            selectedSSRsLegLevel[journeyKey]?.[segmentKey]?.[legKey]?.[passengerKey],
            ssrs,
          ),
        ),
      ),
    ),
    selectedSeats: tabulate(booking, (passengerKey, { segmentKey }, { journeyKey }) => {
      const place = { journeyKey, segmentKey, passengerKey };
      const is = seatAt(now.storedSeats, place);
      const was = knownSeat(addons, place, is);
      // A booked seat that another one has taken the place of was changed in another tab.
      const isChanged = isBooked || Boolean(was?.unitKey && !was.isaddedInState && is?.unitKey);
      return followSeat(isChanged, was, is, seatAt(addons.selectedSeats, place)) ?? {};
    }),
    emptyAdjacentSeats: mapValues(now.emptyAdjacentSeatsApi, (is, journeyKey) =>
      followEmptySeats(isBooked, addons.emptyAdjacentSeatsApi[journeyKey], is, addons.emptyAdjacentSeats[journeyKey]),
    ),
    tarlaMaxAddonSegments: followKeys(
      wasMax.tarlaMaxAddonSegments,
      isMax.tarlaMaxAddonSegments,
      addons.tarlaMaxAddonSegments,
    ),
    tarlaMaxAddonPax: followMembers(wasMax.tarlaMaxAddonPax, isMax.tarlaMaxAddonPax, addons.tarlaMaxAddonPax),
    seatMealComboAddonSegments: followMembers(
      getSeatMealComboData(known),
      getSeatMealComboData(booking),
      addons.seatMealComboAddonSegments,
    ),
    tarlaPlusComboAddonSegments: followMembers(
      getTarlaPlusComboData(known),
      getTarlaPlusComboData(booking),
      addons.tarlaPlusComboAddonSegments,
    ),
  };
}
