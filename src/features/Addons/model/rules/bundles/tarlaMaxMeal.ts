import type { Booking, PassengerFee, Segment } from '#/types/booking';
import type { MetaInfo } from '#/types/config';
import { amountOfType, PASSENGER_FARE_SERVICE_CHARGE_TPYE } from '#/utils/booking/charges';
import { leavesWithin } from '#/utils/booking/flight';
import { dateUtils } from '#/utils/dateUtils';
import { stationInstant } from '#/utils/stationTime';
import type { AddonsFlow, LoadedAddons } from '../../types';
import { isFarePaid } from '../flow';
import type { PassengerOnBoard } from '../passengersOnBoard';
import { bookedSeatFee, isSeatCode } from '../seats/seatPrice';
import { isTarlaMaxPaid } from './tarlaMaxSold';

const { Discount, ServiceCharge } = PASSENGER_FARE_SERVICE_CHARGE_TPYE;

/** In rupees: a cheaper TarlaMax seat comes without the meal. */
const PRICE_WITH_MEAL = 500;

/** The kitchen needs notice. */
const HOURS_OF_NOTICE = 6;

/** Whether TarlaMax comes without its meal on the flight. */
export function isTarlaMaxMealDisabled(
  { stationCodeTimeZoneOffsets }: Booking,
  segment: Segment,
  window: MetaInfo['disabledTarlaMaxMealDates'],
  now = new Date(),
) {
  if (!window) return false;
  const { origin, departure } = segment.designator;
  const hoursLeft = dateUtils.differenceInHours(stationInstant(departure, stationCodeTimeZoneOffsets[origin]), now);
  return leavesWithin(segment, window) || (hoursLeft > 0 && hoursLeft <= HOURS_OF_NOTICE);
}

/** The seat's price without taxes; undefined where the fee has none. */
function priceOf({ serviceCharges }: PassengerFee) {
  const charges = serviceCharges.filter(({ code }) => isSeatCode(code));
  return charges.length > 0 ? amountOfType(charges, ServiceCharge) - amountOfType(charges, Discount) : undefined;
}

/** Whether a passenger with TarlaMax is still to have a meal. */
export function isTarlaMaxMealDue(
  addons: LoadedAddons,
  addonsFlow: AddonsFlow,
  passenger: PassengerOnBoard,
  isMaxFare: boolean,
) {
  if (isFarePaid(addons, addonsFlow)) return !isMaxFare && !isTarlaMaxPaid(addons, passenger);

  const { currentBooking, tarlaMaxSeats, currencyConversionData } = addons;
  const { segment, segmentKey, passengerKey } = passenger;
  const seat = segment.passengerSegment[passengerKey]?.seats[0];
  const isMaxSeat = seat !== undefined && tarlaMaxSeats[segmentKey]?.includes(seat.unitKey);
  const fee = isMaxSeat ? bookedSeatFee(currentBooking, segment, passengerKey) : undefined;

  const price = fee && priceOf(fee);
  return price === undefined || price < 0 || price >= PRICE_WITH_MEAL * (currencyConversionData.exchangeRate || 1);
}
