/*
 * Applies two toggles to an immer draft: the TarlaMax bundle, for one passenger or a whole
 * segment, and automatic check-in for a journey. The bundle is recorded twice, as passengers per
 * segment and as a list of segments, so a change has to write both. Seats and meals that no longer
 * fit are cleared in the same go.
 */
import type { Draft } from 'immer';
import { BAR_SSR_KEY, MEAL_SSR_KEY, TARLA_MAX_CODES } from '#/utils/booking/ssrCodes';
import type { toggleAutoCheckInOption, toggleTarlaMaxForAllPassengers } from '../actions';
import type { AddonsState } from '../types';

type State = Draft<AddonsState>;

/**
 * Both helpers return a new array and leave the one passed in alone; `withKey` adds no duplicate.
 */
const without = (keys: readonly string[], key: string) => keys.filter((other) => other !== key);
const withKey = (keys: readonly string[], key: string) => (keys.includes(key) ? [...keys] : [...keys, key]);

const everyone = ({ currentBooking }: State) => Object.keys(currentBooking.passengers ?? {});

/** Who is on the bundle afterwards, and whether the segment as a whole is. */
function switchSegment(isOn: boolean, scope: readonly string[], pk: boolean | undefined) {
  // `false` is the one value that never switches off: on a segment that is on already, it puts the
  // whole scope on the bundle again, whereas undefined or true empties the members.
  const turnsOff = isOn && pk !== false;
  return { members: turnsOff ? [] : [...scope], isOn: !turnsOff };
}

function switchPassenger(members: readonly string[], isOn: boolean, scope: readonly string[], pk: string) {
  // One passenger leaving ends the segment's own mark even if others remain: with a and b on the
  // bundle, a's tap leaves b as member and `isOn` false.
  if (members.includes(pk)) return { members: without(members, pk), isOn: false };
  const joined = [...members, pk];
  return { members: joined, isOn: isOn || scope.some((key) => joined.includes(key)) };
}

/** Where the bundle is given to all and some had it before, its seats stay. */
function clearChoices(state: State, journeyKey: string, segmentKey: string, pk: string, keepsBundle: boolean) {
  const seats = state.selectedSeats[journeyKey]?.[segmentKey];
  const ssrs = state.selectedSSRs[journeyKey]?.[segmentKey]?.[pk];
  const { seatType } = seats?.[pk] ?? {};

  if (ssrs?.[MEAL_SSR_KEY]?.length) {
    ssrs[MEAL_SSR_KEY] = [];
    if (keepsBundle) ssrs[BAR_SSR_KEY] = [];
  }
  // A seat without a type stays as well; only one whose type is known and lacks `tarlaMax` is
  // given up.
  const isBundleSeat = keepsBundle && (seatType === undefined || seatType.includes('tarlaMax'));
  if (seats && !isBundleSeat) seats[pk] = {};
}

export function toggleTarlaMax(state: State, data: ReturnType<typeof toggleTarlaMaxForAllPassengers>['data']) {
  const { currentJourneyKey, currentSegmentKey, pk, checkinPassengerKeys = [] } = data;
  const scope = checkinPassengerKeys.length > 0 ? checkinPassengerKeys : everyone(state);
  const members = state.tarlaMaxAddonPax[currentSegmentKey] ?? [];
  const isOn = state.tarlaMaxAddonSegments.includes(currentSegmentKey);
  const next = typeof pk === 'string' ? switchPassenger(members, isOn, scope, pk) : switchSegment(isOn, scope, pk);

  // `members` is the list from before the toggle. If a had the bundle and it now goes to a and b,
  // this is true for both, so b's matching seat stays too.
  const keepsBundle = typeof pk !== 'string' && next.isOn && members.length > 0;
  for (const key of typeof pk === 'string' ? [pk] : scope) {
    clearChoices(state, currentJourneyKey, currentSegmentKey, key, keepsBundle);
  }
  state.tarlaMaxAddonPax[currentSegmentKey] = next.members;
  state.tarlaMaxAddonSegments = (next.isOn ? withKey : without)(state.tarlaMaxAddonSegments, currentSegmentKey);
  state.loading.addons = false;
}

/** Who lets the airline choose the seat gives up their own, and the bundle with it. */
export function toggleAutoCheckin(state: State, data: ReturnType<typeof toggleAutoCheckInOption>['data']) {
  const { currentJourneyKey, currentSegmentKey, isSelected, checkinPassengerKeys = [] } = data;
  state.isAutoCheckInOptionSelected[currentJourneyKey] = isSelected;
  // Switching the option off brings back none of the seats or meals cleared when it was switched
  // on.
  if (!isSelected) return;

  const scope = checkinPassengerKeys.length > 0 ? checkinPassengerKeys : everyone(state);
  const seats = state.selectedSeats[currentJourneyKey] ?? {};
  const flights = state.selectedSSRs[currentJourneyKey] ?? {};
  for (const segment of Object.values(seats)) for (const key of scope) segment[key] = {};
  for (const segment of Object.values(flights)) {
    for (const ssrs of scope.map((key) => segment[key])) {
      const meals = ssrs?.[MEAL_SSR_KEY] ?? [];
      // Only meals with a TarlaMax code go; separately chosen meals stay.
      if (ssrs) ssrs[MEAL_SSR_KEY] = meals.filter(({ ssrCode }) => !TARLA_MAX_CODES.includes(ssrCode));
    }
  }
  state.tarlaMaxAddonSegments = state.tarlaMaxAddonSegments.filter(
    (key) => key !== currentSegmentKey && !(key in flights),
  );
  const members = state.tarlaMaxAddonPax[currentSegmentKey]?.filter((key) => !scope.includes(key)) ?? [];
  // The key is removed together with its last member, so no empty list stays behind.
  if (members.length > 0) state.tarlaMaxAddonPax[currentSegmentKey] = members;
  else delete state.tarlaMaxAddonPax[currentSegmentKey];
}
