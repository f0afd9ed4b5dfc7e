/*
 * Tells whether passengers have chosen seats on a journey, by holding the table of selected seats
 * against the booking's segments. One rule asks for a single seat anywhere, the other for a seat
 * for each passenger on each segment. Both read an empty passenger list as the whole booking.
 */
import type { SelectedSeatTable } from '#/types/addons';
import type { Booking } from '#/types/booking';
import { isSelected, type SeatTest } from '#/utils/booking/seats';
import { findJourney, findSegment, segmentsOf } from '#/utils/booking/segments';

/**
 * Stops at the first seat found, on whichever segment and for whichever of the passengers.
 */
const someOfJourney = (booking: Booking, journeyKey: string, passengerKeys: readonly string[], hasSeat: SeatTest) =>
  segmentsOf(booking, journeyKey).some(({ segmentKey }) =>
    passengerKeys.some((passengerKey) => hasSeat(journeyKey, segmentKey, passengerKey)),
  );

/** An empty list of passengers stands for all of them. */
const orAllPassengers = (booking: Booking, passengerKeys: readonly string[]) =>
  passengerKeys.length > 0 ? passengerKeys : Object.keys(booking.passengers);

export const isAnyPassengerHasSelectedSeat = (
  booking: Booking,
  journeyKey: string,
  passengerKeys: readonly string[],
  selectedSeats: SelectedSeatTable,
) => someOfJourney(booking, journeyKey, orAllPassengers(booking, passengerKeys), isSelected(selectedSeats));

/**
 * A segment that the booking doesn't have counts as not selected.
 */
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

/**
 * The first segment on which somebody lacks a seat makes this false, and so does an unknown
 * journey key.
 */
export const isAllSeatSelected = (
  booking: Booking,
  passengerKeys: readonly string[],
  selectedSeats: SelectedSeatTable,
  journeyKey: string,
) =>
  findJourney(booking, journeyKey)?.segments.every(({ segmentKey }) =>
    isAllSeatSelectedSegment(booking, passengerKeys, selectedSeats, journeyKey, segmentKey),
  ) ?? false;
