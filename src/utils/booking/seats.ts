import type { SelectedSeatTable, SoldSeatTable, TarlaMaxSeats } from '#/types/addons';
import type { Booking } from '#/types/booking';
import type { CheckinSelection } from '#/types/checkin';
import type { SegmentSeatMap } from '#/types/seatMap';
import { findJourney, findSegment, passengerSegmentsOf, segmentsOf, tabulate } from './segments';
import { TARLA_MAX_SEAT_GROUPS } from './ssrCodes';

type SeatTest = (journeyKey: string, segmentKey: string, passengerKey: string) => boolean;

const isSelected =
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

const someOfJourney = (booking: Booking, journeyKey: string, passengerKeys: readonly string[], hasSeat: SeatTest) =>
  segmentsOf(booking, journeyKey).some(({ segmentKey }) =>
    passengerKeys.some((passengerKey) => hasSeat(journeyKey, segmentKey, passengerKey)),
  );

/** An empty list of passengers stands for all of them. */
const orAllPassengers = (booking: Booking, passengerKeys: readonly string[]) =>
  passengerKeys.length > 0 ? passengerKeys : Object.keys(booking.passengers);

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

export const isAnyPassengerHasSelectedSeat = (
  booking: Booking,
  journeyKey: string,
  passengerKeys: readonly string[],
  selectedSeats: SelectedSeatTable,
) => someOfJourney(booking, journeyKey, orAllPassengers(booking, passengerKeys), isSelected(selectedSeats));

export const isAnyPassengerHasSelectedSeatinCheckInFlow = (
  selection: readonly CheckinSelection[],
  selectedSeats: SelectedSeatTable,
) => someOfSelection(selection, isSelected(selectedSeats));

const isAllSeatSelectedSegment = (
  booking: Booking,
  passengerKeys: readonly string[],
  selectedSeats: SelectedSeatTable,
  journeyKey: string,
  segmentKey: string,
) =>
  findSegment(booking, journeyKey, segmentKey) !== undefined &&
  orAllPassengers(booking, passengerKeys).every((passengerKey) =>
    isSelected(selectedSeats)(journeyKey, segmentKey, passengerKey),
  );

export const isAllSeatSelected = (
  booking: Booking,
  passengerKeys: readonly string[],
  selectedSeats: SelectedSeatTable,
  journeyKey: string,
) =>
  findJourney(booking, journeyKey)?.segments.every(({ segmentKey }) =>
    isAllSeatSelectedSegment(booking, passengerKeys, selectedSeats, journeyKey, segmentKey),
  ) ?? false;

function tarlaMaxUnits(segmentSeatMap: SegmentSeatMap | undefined) {
  const [firstDeck] = Object.values(segmentSeatMap?.seatMap?.decks ?? {});
  const units = firstDeck?.compartments.Y?.units ?? [];
  return units.flatMap(({ unitKey, group }) => (unitKey && TARLA_MAX_SEAT_GROUPS.includes(group) ? [unitKey] : []));
}

/** The keys of the TarlaMax seats on each segment. The seat maps are in the order of the booking's segments. */
export const getTarlaMaxSeats = (seatMaps: readonly SegmentSeatMap[], booking: Booking): TarlaMaxSeats =>
  Object.fromEntries(segmentsOf(booking).map(({ segmentKey }, index) => [segmentKey, tarlaMaxUnits(seatMaps[index])]));
