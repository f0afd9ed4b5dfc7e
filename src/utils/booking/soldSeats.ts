/*
 * Builds two tables from a booking: the seats that passengers hold on each segment, and the empty
 * seats blocked beside them on each journey. Both find the passenger's matching fees by code and
 * take their prices from the service charges through `netAmount`. The first table joins the seat,
 * its charge in the breakdown and its fee; the second reads the seats and their references from
 * the fee's note, whose parts are separated by "$".
 */
import type { AdjacentSeatTable, EmptyAdjacentSeatEntry, SelectedSeat, SelectedSeatTable } from '#/types/addons';
import type { Booking, Journey, PassengerFee, Segment } from '#/types/booking';
import { netAmount } from './charges';
import { ADJACENT_SEAT_FEE_CODE, SEAT_FEE_CODES } from './feeCodes';
import { isFeeOn, keepsSeatsEmpty, marketOf, tabulate } from './segments';
import { isCommitted } from './ssrSold';

export { netAmount as getTotalFeeOfAdjacentSeatFromServiceCharges } from './charges';

function readSeat({ breakdown, passengers }: Booking, segment: Segment, passengerKey: string): SelectedSeat {
  // Only the first seat on the segment counts. A passenger with no entry or no seat there gets an
  // empty object.
  const seat = segment.passengerSegment[passengerKey]?.seats[0];
  if (!seat) return {};

  const market = marketOf(segment, '-');
  const charge = breakdown.passengers[passengerKey]?.seats?.charges.find(({ detail }) => detail === market);
  const isSeatFee = (fee: PassengerFee) =>
    fee.code !== null && SEAT_FEE_CODES.includes(fee.code) && isFeeOn(segment, fee);
  const fees = passengers[passengerKey]?.fees.filter(isSeatFee) ?? [];

  const finalAmountOfAddon = netAmount(fees.flatMap(({ serviceCharges }) => serviceCharges));
  // Later sources win where property names clash, so the last matching fee overrides the charge,
  // and the charge overrides the seat. A missing charge or fee adds nothing.
  return Object.assign({ finalAmountOfAddon }, seat, charge, fees.at(-1));
}

/** Everyone's seats with what they cost. */
export const getSeatDataFromBookingObject = (booking: Booking): SelectedSeatTable =>
  tabulate(booking, (passengerKey, segment) => readSeat(booking, segment, passengerKey));

/** An adjacent-seat fee's note names its journey. */
const isJourneyOf = (journey: Journey, note: string | null) => marketOf(journey) === note?.split('$')[3];

/**
 * The caller builds its object from these entries, so where a passenger has several matching fees
 * for one journey, the last one stays.
 */
function readAdjacentSeats(booking: Booking, fee: PassengerFee): EmptyAdjacentSeatEntry {
  const [PseudoPNR = null, TXNID = null, seats = ''] = fee.note?.split('$') ?? [];
  const totalAmount = netAmount(fee.serviceCharges);
  // The separator includes the space: "3B, 3C" gives two seats, "3B,3C" would stay one.
  return { seats: seats.split(', '), TXNID, PseudoPNR, totalAmount, isPaid: isCommitted(booking, fee) };
}

/** The empty seats blocked beside the passengers, by journey and passenger. Their fee may outlive them. */
export const getAdjSeatDataFromBooking = (booking: Booking): AdjacentSeatTable =>
  Object.fromEntries(
    booking.journeys.map((journey) => [
      journey.journeyKey,
      Object.fromEntries(
        Object.values(booking.passengers)
          .filter(({ passengerKey }) => keepsSeatsEmpty(journey.segments[0], passengerKey))
          .flatMap(({ passengerKey, fees }) =>
            fees
              .filter(({ code, note }) => code === ADJACENT_SEAT_FEE_CODE && isJourneyOf(journey, note))
              .map((fee) => [passengerKey, readAdjacentSeats(booking, fee)]),
          ),
      ),
    ]),
  );
