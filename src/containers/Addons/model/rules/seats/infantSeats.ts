import { isJourneyHasTarlaMaxProductClass } from '#/utils/booking/productClasses';
import type { AddonsFlow, LoadedAddons } from '../../types';
import { isAfterSale } from '../flow';
import { isEmergencySeat } from './exitRow';
import { isTarlaMaxSeat, OPEN } from './seatLegend';

const SEAT_FEE = 'SFBO';

/** Whether a TarlaMax fare was sold to more infants than some flight has rows of its seats left. */
export function checkingInfantwithSeat({ currentBooking, seatMapAll }: LoadedAddons, road: AddonsFlow) {
  const { journeys, passengers } = currentBooking;
  if (isAfterSale(road) || !isJourneyHasTarlaMaxProductClass(currentBooking, journeys[0]?.journeyKey ?? ''))
    return false;

  const infants = Object.values(passengers).filter(
    ({ infant, fees }) => infant && !fees.some(({ code }) => code === SEAT_FEE),
  );
  const freeRows = seatMapAll.map(
    ({ rows = {} }) =>
      Object.values(rows).filter((row) =>
        row.some((seat) => seat.availability === OPEN && isTarlaMaxSeat(seat) && !isEmergencySeat(seat)),
      ).length,
  );
  return infants.length > Math.min(...freeRows);
}
