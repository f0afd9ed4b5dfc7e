import type { EmptyAdjacentSeatEntry, SelectedSeat, SelectedSeatTable } from '#/types/addons';
import type { Booking, Journey, PassengerFee, Segment } from '#/types/booking';
import { netAmount } from './charges';
import { ADJACENT_SEAT_FEE_CODE, SEAT_FEE_CODES } from './feeCodes';
import { isFeeOn, marketOf, tabulate } from './segments';

export { netAmount as getTotalFeeOfAdjacentSeatFromServiceCharges } from './charges';

function readSeat({ breakdown, passengers }: Booking, segment: Segment, passengerKey: string): SelectedSeat {
  const seat = segment.passengerSegment[passengerKey]?.seats[0];
  if (!seat) return {};

  const market = marketOf(segment, '-');
  const charge = breakdown.passengers[passengerKey]?.seats?.charges.find(({ detail }) => detail === market);
  const isSeatFee = (fee: PassengerFee) =>
    fee.code !== null && SEAT_FEE_CODES.includes(fee.code) && isFeeOn(segment, fee);
  const fees = passengers[passengerKey]?.fees.filter(isSeatFee) ?? [];

  const finalAmountOfAddon = netAmount(fees.flatMap(({ serviceCharges }) => serviceCharges));
  return Object.assign({ finalAmountOfAddon }, seat, charge, fees.at(-1));
}

/** Everyone's seats with what they cost. */
export const getSeatDataFromBookingObject = (booking: Booking): SelectedSeatTable =>
  tabulate(booking, (passengerKey, segment) => readSeat(booking, segment, passengerKey));

/** The journey that an adjacent-seat fee's note names, "" without one. */
function getJourneyKey(journeys: readonly Journey[], note: string | null) {
  const market = note?.split('$')[3];
  return journeys.find((journey) => marketOf(journey) === market)?.journeyKey ?? '';
}

function readAdjacentSeats({ note, serviceCharges }: PassengerFee): EmptyAdjacentSeatEntry {
  const [PseudoPNR = null, TXNID = null, seats] = note?.split('$') ?? [];
  if (seats === undefined) return { seats: [], TXNID: null, PseudoPNR: null, totalAmount: 0 };
  return { seats: seats.split(', '), TXNID, PseudoPNR, totalAmount: netAmount(serviceCharges) };
}

/** The empty seats blocked beside the passengers, by journey and passenger. */
export function getAdjSeatDataFromBooking({ journeys, passengers }: Booking) {
  const byJourney: Record<string, Record<string, EmptyAdjacentSeatEntry>> = {};
  for (const { passengerKey, fees } of Object.values(passengers)) {
    for (const fee of fees.filter(({ code }) => code === ADJACENT_SEAT_FEE_CODE)) {
      const journeyKey = getJourneyKey(journeys, fee.note);
      byJourney[journeyKey] = { ...byJourney[journeyKey], [passengerKey]: readAdjacentSeats(fee) };
    }
  }
  return byJourney;
}
