import type { Place } from '#/types/addons';
import type { Booking } from '#/types/booking';
import { findSegment, segmentsOf } from '#/utils/booking/segments';
import { MEAL_SSR_KEY, TARLA_MAX_CODES, TARLA_MAX_SSR_CODE } from '#/utils/booking/ssrCodes';
import { isSSRSold } from '#/utils/booking/ssrSold';
import type { LoadedAddons } from '../../types';

type SoldState = Pick<LoadedAddons, 'currentBooking' | 'tarlaMaxSeats'>;

/** The passenger's seat as of the last payment; one that the change in progress adds is not paid for. */
export function paidSeat(
  { currentBooking }: Pick<LoadedAddons, 'currentBooking'>,
  { journeyKey, segmentKey, passengerKey }: Place,
) {
  if (!currentBooking.recordLocator) return undefined;
  const seat = findSegment(currentBooking, journeyKey, segmentKey)?.passengerSegment[passengerKey]?.seats[0];
  return seat?.isaddedInState ? undefined : seat;
}

/** Whether the passenger's TarlaMax seat is paid for. */
export function isTarlaMaxSold(addons: SoldState, place: Place) {
  const seat = paidSeat(addons, place);
  return seat !== undefined && (addons.tarlaMaxSeats[place.segmentKey]?.includes(seat.unitKey) ?? false);
}

/** Whether an earlier payment has settled the passenger's TarlaMax, with its meal. */
export const isTarlaMaxPaid = (addons: SoldState, place: Place) =>
  isTarlaMaxSold(addons, place) ||
  paidSeat(addons, place)?.seatInformation.propertyList.LEGROOM === 'TRUE' ||
  isSSRSold(addons.currentBooking, place, TARLA_MAX_SSR_CODE);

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

const PERSONAL_MAX_CLASSES = ['TC', 'CS'];

/** Corporate TarlaMax fares don't count here. */
export const checkIsTMAXFareJourney = (booking: Booking, journeyKey: string) =>
  segmentsOf(booking, journeyKey).some(({ fares }) =>
    fares.some(({ productClass }) => PERSONAL_MAX_CLASSES.includes(productClass)),
  );
