import { castDraft, type Draft } from 'immer';
import type { EmptyAdjacentSeatEntry } from '#/types/addons';
import { netAmount, sum } from '#/utils/booking/charges';
import type { setEmptyAdjacentSeats, setSelectedSeats } from '../actions';
import type { AddonsState } from '../types';

type State = Draft<AddonsState>;

/** The price of a combo includes the seat. */
export function chooseSeat(state: State, data: ReturnType<typeof setSelectedSeats>['data']) {
  const { currentJourneyKey, currentSegmentKey, selectedPassenger, seatInfo } = data;
  const isInCombo = state.seatMealComboAddonSegments[currentSegmentKey]?.includes(selectedPassenger);
  const amount = netAmount(seatInfo.serviceCharges ?? []);
  const isPriced = Object.keys(seatInfo).length > 0 && !isInCombo;

  const seats = state.selectedSeats[currentJourneyKey]?.[currentSegmentKey];
  const chosen = isPriced ? { ...seatInfo, amount, finalAmountOfAddon: amount } : seatInfo;
  if (seats) seats[selectedPassenger] = castDraft(chosen);
}

const priceOf = (entries: readonly EmptyAdjacentSeatEntry[]) => sum(entries.map(({ totalAmount }) => totalAmount));

export function blockSeats(state: State, data: ReturnType<typeof setEmptyAdjacentSeats>['data']) {
  const { currentJourneyKey, selectedPassenger, seatInfo, isAdjRemove } = data;
  const { [selectedPassenger]: _, ...others } = state.emptyAdjacentSeats[currentJourneyKey] ?? {};
  state.emptyAdjacentSeats[currentJourneyKey] = seatInfo
    ? { ...others, [selectedPassenger]: castDraft(seatInfo) }
    : others;

  const entries = Object.values(state.emptyAdjacentSeats).flatMap((passengers) => Object.values(passengers));
  const chosenHere = entries.filter(({ paxInfo }) => paxInfo);
  const booked = Object.values(state.emptyAdjacentSeatsApi).flatMap((passengers) => Object.values(passengers));
  if (!isAdjRemove) state.emptyAdjacentSeatsTotal = priceOf(entries);
  else state.emptyAdjacentSeatsTotal = chosenHere.length > 0 ? priceOf([...chosenHere, ...booked]) : 0;
}
