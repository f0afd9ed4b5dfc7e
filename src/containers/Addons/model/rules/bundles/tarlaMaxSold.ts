import type { Place } from '#/types/addons';
import { findSegment } from '#/utils/booking/segments';
import { MEAL_SSR_KEY, TARLA_MAX_CODES } from '#/utils/booking/ssrCodes';
import type { LoadedAddons } from '../../types';

type SoldState = Pick<LoadedAddons, 'currentBooking' | 'tarlaMaxSeats'>;

function bookedSeat({ currentBooking }: SoldState, { journeyKey, segmentKey, passengerKey }: Place) {
  if (!currentBooking.recordLocator) return undefined;
  return findSegment(currentBooking, journeyKey, segmentKey)?.passengerSegment[passengerKey]?.seats[0];
}

/** Whether the passenger's TarlaMax seat is paid for; one that the change in progress adds is not. */
export function isTarlaMaxSold(addons: SoldState, place: Place) {
  const seat = bookedSeat(addons, place);
  if (!seat || seat.isaddedInState) return false;
  return addons.tarlaMaxSeats[place.segmentKey]?.includes(seat.unitKey) ?? false;
}

export const isTMAXSeatBoughtForPax = (addons: SoldState, place: Place) =>
  bookedSeat(addons, place)?.seatInformation.propertyList.LEGROOM === 'TRUE';

/** How many passengers hold a TarlaMax meal that the offers still count as taken. */
export const getPaxCountWithTarlaMaxInCurrentSession = (
  addons: Pick<LoadedAddons, 'currentBooking' | 'tarlaMaxSeats' | 'selectedSSRs'>,
  journeyKey: string,
  segmentKey: string,
) =>
  Object.entries(addons.selectedSSRs[journeyKey]?.[segmentKey] ?? {}).filter(
    ([passengerKey, ssrs]) =>
      ssrs[MEAL_SSR_KEY]?.some(({ ssrCode }) => TARLA_MAX_CODES.includes(ssrCode)) &&
      !isTarlaMaxSold(addons, { journeyKey, segmentKey, passengerKey }),
  ).length;
