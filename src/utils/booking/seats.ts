import type { SelectedSeatTable, TarlaMaxSeats } from '#/types/addons';
import type { Booking } from '#/types/booking';
import type { CheckinSelection } from '#/types/checkin';
import type { SegmentSeatMap } from '#/types/seatMap';
import { findSegment, segmentsOf } from './segments';
import { TARLA_MAX_SEAT_GROUPS } from './ssrCodes';

export type SeatTest = (journeyKey: string, segmentKey: string, passengerKey: string) => boolean;

export const isSelected =
  (selectedSeats: SelectedSeatTable): SeatTest =>
  (journeyKey, segmentKey, passengerKey) =>
    Boolean(selectedSeats[journeyKey]?.[segmentKey]?.[passengerKey]?.unitKey);

const isSold =
  (booking: Booking): SeatTest =>
  (journeyKey, segmentKey, passengerKey) => {
    const [seat] = findSegment(booking, journeyKey, segmentKey)?.passengerSegment[passengerKey]?.seats ?? [];
    return seat !== undefined && !seat.isaddedInState;
  };

const someOfSelection = (selection: readonly CheckinSelection[], hasSeat: SeatTest) =>
  selection.some(({ journeyKey, segments }) =>
    segments.some(({ segmentKey, passengers }) =>
      passengers.some((passengerKey) => hasSeat(journeyKey, segmentKey, passengerKey)),
    ),
  );

/** What was chosen since the last commit isn't. */
export const isAtleastOneSeatSold = (selection: readonly CheckinSelection[], booking: Booking) =>
  someOfSelection(selection, isSold(booking));

export const isAnyPassengerHasSelectedSeatinCheckInFlow = (
  selection: readonly CheckinSelection[],
  selectedSeats: SelectedSeatTable,
) => someOfSelection(selection, isSelected(selectedSeats));

const tarlaMaxUnits = ({ rows = {} }: SegmentSeatMap = {}) =>
  Object.values(rows)
    .flat()
    .flatMap(({ unitKey, group }) => (unitKey && TARLA_MAX_SEAT_GROUPS.includes(group) ? [unitKey] : []));

/** The keys of the TarlaMax seats on each segment. The seat maps are in the order of the booking's segments. */
export const getTarlaMaxSeats = (seatMaps: readonly SegmentSeatMap[], booking: Booking): TarlaMaxSeats =>
  Object.fromEntries(segmentsOf(booking).map(({ segmentKey }, index) => [segmentKey, tarlaMaxUnits(seatMaps[index])]));
