import type { SelectedSeatTable, SoldSeatTable, TarlaMaxSeats } from '#/types/addons';
import type { Booking } from '#/types/booking';
import type { CheckinSelection } from '#/types/checkin';
import type { SegmentSeatMap } from '#/types/seatMap';
import { passengerSegmentsOf, segmentsOf, tabulate } from './segments';
import { TARLA_MAX_SEAT_GROUPS } from './ssrCodes';

export type SeatTest = (journeyKey: string, segmentKey: string, passengerKey: string) => boolean;

export const isSelected =
  (selectedSeats: SelectedSeatTable): SeatTest =>
  (journeyKey, segmentKey, passengerKey) =>
    Boolean(selectedSeats[journeyKey]?.[segmentKey]?.[passengerKey]?.unitKey);

const isSold =
  (soldSeats: SoldSeatTable): SeatTest =>
  (journeyKey, segmentKey, passengerKey) =>
    Boolean(soldSeats[journeyKey]?.[segmentKey]?.[passengerKey]);

const someOfSelection = (selection: readonly CheckinSelection[], hasSeat: SeatTest) =>
  selection.some(({ journeyKey, segments }) =>
    segments.some(({ segmentKey, passengers }) =>
      passengers.some((passengerKey) => hasSeat(journeyKey, segmentKey, passengerKey)),
    ),
  );

export function getSoldSeatsAndSsrKeysInfo(booking: Booking) {
  const soldSeatsInfo: SoldSeatTable = tabulate(
    booking,
    (passengerKey, { passengerSegment }) => passengerSegment[passengerKey]?.seats[0]?.unitKey ?? false,
  );
  const soldSsrKeys = passengerSegmentsOf(booking).flatMap(({ ssrs }) => ssrs.map(({ ssrKey }) => ssrKey));
  return { soldSeatsInfo, soldSsrKeys };
}

export const isAtleastOneSeatSold = (selection: readonly CheckinSelection[], soldSeats: SoldSeatTable) =>
  someOfSelection(selection, isSold(soldSeats));

export const isAnyPassengerHasSelectedSeatinCheckInFlow = (
  selection: readonly CheckinSelection[],
  selectedSeats: SelectedSeatTable,
) => someOfSelection(selection, isSelected(selectedSeats));

function tarlaMaxUnits(segmentSeatMap: SegmentSeatMap | undefined) {
  const [firstDeck] = Object.values(segmentSeatMap?.seatMap?.decks ?? {});
  const units = firstDeck?.compartments.Y?.units ?? [];
  return units.flatMap(({ unitKey, group }) => (unitKey && TARLA_MAX_SEAT_GROUPS.includes(group) ? [unitKey] : []));
}

/** The keys of the TarlaMax seats on each segment. The seat maps are in the order of the booking's segments. */
export const getTarlaMaxSeats = (seatMaps: readonly SegmentSeatMap[], booking: Booking): TarlaMaxSeats =>
  Object.fromEntries(segmentsOf(booking).map(({ segmentKey }, index) => [segmentKey, tarlaMaxUnits(seatMaps[index])]));
