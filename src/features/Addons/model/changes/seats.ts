/*
 * Records in the draft which seat a passenger takes and which neighbouring seats are kept empty
 * for them. A seat belongs to a segment, blocked seats to a whole journey.
 */
import { castDraft, type Draft } from 'immer';
import { netAmount } from '#/utils/booking/charges';
import type { setEmptyAdjacentSeats, setSelectedSeats } from '../actions';
import type { AddonsState } from '../types';

type State = Draft<AddonsState>;

/** The price of a combo includes the seat. */
export function chooseSeat(state: State, data: ReturnType<typeof setSelectedSeats>['data']) {
  const { currentJourneyKey, currentSegmentKey, selectedPassenger, seatInfo } = data;
  const isInCombo = state.seatMealComboAddonSegments[currentSegmentKey]?.includes(selectedPassenger);
  const amount = netAmount(seatInfo.serviceCharges ?? []);
  // An empty `seatInfo` stays a bare object instead of gaining an amount, and a combo member's
  // seat is stored without one being set.
  const isPriced = Object.keys(seatInfo).length > 0 && !isInCombo;

  const seats = state.selectedSeats[currentJourneyKey]?.[currentSegmentKey];
  const chosen = isPriced ? { ...seatInfo, amount, finalAmountOfAddon: amount } : seatInfo;
  if (seats) seats[selectedPassenger] = castDraft(chosen);
}

export function blockSeats(state: State, data: ReturnType<typeof setEmptyAdjacentSeats>['data']) {
  const { currentJourneyKey, selectedPassenger, seatInfo } = data;
  const { [selectedPassenger]: _, ...others } = state.emptyAdjacentSeats[currentJourneyKey] ?? {};
  // Without `seatInfo` the passenger's key disappears altogether; the other passengers' entries
  // are kept either way.
  state.emptyAdjacentSeats[currentJourneyKey] = seatInfo
    ? { ...others, [selectedPassenger]: castDraft(seatInfo) }
    : others;
}
