import type { SeatUnit } from '#/types/seatMap';

export const OPEN = 5;
export const CHECKED_IN = 7;

const has = ({ properties = [] }: SeatUnit, name: string) => properties.some(({ code }) => code === name);

function positionOf(seat: SeatUnit) {
  if (has(seat, 'WINDOW')) return 'Window Seat';
  return has(seat, 'AISLE') ? 'Aisle Seat' : 'Middle Seat';
}

function kindOf(seat: SeatUnit) {
  if (has(seat, 'LEGROOM')) return 'TarlaMax Seat';
  return has(seat, 'WINDOW') || has(seat, 'AISLE') ? 'Preferred Seat' : 'Normal Seat';
}

/** A seat in the traveller's words; what does not hold is empty. */
export const getSeatMapLegend = (seat: SeatUnit) => ({
  seatLegend: kindOf(seat),
  isEmergency: has(seat, 'LEGROOM') && has(seat, 'EXITROW') ? 'Emergency Exit' : '',
  isReclineSeat: has(seat, 'RECLINE') ? 'Non-reclining' : '',
  seatType: positionOf(seat),
  isPrefferSeat: has(seat, 'PREFER'),
});

export const isTarlaMaxSeat = ({ seatType }: Pick<SeatUnit, 'seatType'>) => seatType?.[0] === 'tarlaMax';
