import { isJourneyHasTarlaMaxProductClass } from '#/utils/booking/productClasses';
import type { AddonsFlow, LoadedAddons } from '../../types';
import { isAfterSale } from '../flow';
import { isEmergencySeat } from './exitRow';
import { isTarlaMaxSeat, OPEN } from './seatLegend';

const SEAT_FEE = 'SFBO';

/** Each infant needs a row of TarlaMax seats for itself; those with a seat already don't count. */
export function lacksSeatsForInfants({ currentBooking, seatMapAll }: LoadedAddons, addonsFlow: AddonsFlow) {
  if (isAfterSale(addonsFlow)) return false;
  const infants = Object.values(currentBooking.passengers).filter(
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

/** Whether a TarlaMax fare was sold to more infants than it has seats for. */
export const checkingInfantwithSeat = (addons: LoadedAddons, addonsFlow: AddonsFlow) =>
  isJourneyHasTarlaMaxProductClass(addons.currentBooking, addons.currentBooking.journeys[0]?.journeyKey ?? '') &&
  lacksSeatsForInfants(addons, addonsFlow);
