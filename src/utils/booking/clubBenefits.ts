/*
 * Works out how much of a loyalty voucher a booking can take, and which fee already carries a club
 * discount. A redemption passes the code check, then the birthday rule, which may narrow the
 * journeys, and then the rule for the voucher's benefit type. Seat and meal benefits are priced
 * from the add-ons already sold to the passenger, the others from the balance due. Refusals are
 * returned as error objects, not thrown.
 */
import type { SelectedSeat, SelectedSsr } from '#/types/addons';
import type { Booking, Journey } from '#/types/booking';
import type { UserInfo } from '#/types/user';
import { dateUtils } from '#/utils/dateUtils';
import { PASSENGER_FARE_SERVICE_CHARGE_TPYE as CHARGE } from './charges';
import { isBookingInternational } from './classification';
import { getJourneyFare, TARLA_MAX_CLASSES } from './productClasses';
import { getAddonsFromBookings } from './soldAddons';
import { getSeatDataFromBookingObject } from './soldSeats';
import { MEAL_SSR_KEY, TARLA_MAX_SEAT } from './ssrCodes';
import { BIRTHDAY_VOUCHER_CODES, VOUCHER_BENEFIT_TYPES } from './voucherBenefitCodes';
import { isStandardCode } from './vouchers';

interface VoucherError {
  readonly client: { readonly message: string };
}

export interface RedeemResult {
  readonly rAmount?: number;
  readonly error?: VoucherError;
}

interface LoyaltyVoucher {
  readonly redeemableAmount: number;
  readonly configurationCode: string;
}

const errorOf = (message: string): VoucherError => ({ client: { message } });

export const checkLegRoomForJourney = ({ segments }: Journey) =>
  segments.some(({ passengerSegment }) =>
    Object.values(passengerSegment).some(({ seats }) =>
      seats.some(({ seatInformation }) => seatInformation.propertyList.LEGROOM === 'TRUE'),
    ),
  );

/**
 * A journey without a fare counts as not TarlaMax.
 */
function hasTarlaMaxFare(journey: Journey) {
  const fare = getJourneyFare(journey);
  return fare !== undefined && TARLA_MAX_CLASSES.includes(fare.productClass);
}

/** The journeys flown in TarlaMax seats, by fare or by a seat bought on its own. */
export function extractTarlaMaxJourneys({ journeys }: Booking) {
  const keysOf = (isCounted: (journey: Journey) => boolean) =>
    journeys.filter(isCounted).map(({ journeyKey }) => journeyKey);

  const tarlaMaxFareJournerys = keysOf(hasTarlaMaxFare);
  // Includes the journeys with the fare as well, so this list contains all of the one above.
  const tarlaMaxJournerys = keysOf((journey) => hasTarlaMaxFare(journey) || checkLegRoomForJourney(journey));
  return {
    tarlaMaxJournerys,
    tarlaMaxFareJournerys,
    allTarlaMaxJourneys: [...tarlaMaxJournerys, ...tarlaMaxFareJournerys],
  };
}

/** A birthday voucher is good only for a journey that departs on its holder's birthday; others give false. */
export function getBirthdayVoucherDetails({ journeys }: Booking, { details }: UserInfo, configurationCode: string) {
  // The result has three shapes: false when the birthday rule doesn't apply, an error, or the key
  // of the matching journey. Callers must rule out false before they look for a field.
  if (!BIRTHDAY_VOUCHER_CODES.includes(configurationCode)) return false;
  if (!details?.dateOfBirth) return { error: errorOf('Please Update your date of birth') };

  // Cuts month and day out of an ISO date, so "1990-02-05" becomes "02-05". Comparing text leaves
  // out the year and avoids any shift between time zones.
  const dayOfYear = (date: string) => date.slice(5, 10);
  const birthday = dayOfYear(details.dateOfBirth);
  const journey = journeys.find(({ designator }) => dayOfYear(designator.departure) === birthday);
  return journey
    ? { applicableJourneyKey: journey.journeyKey }
    : { error: errorOf('Please use this voucher on your birthday') };
}

const getMeals = (booking: Booking, passengerKey: string, journeyKeys: readonly string[]) => {
  const addons = getAddonsFromBookings(booking);
  return journeyKeys
    .flatMap((journeyKey) => Object.values(addons[journeyKey] ?? {}))
    .flatMap((passengers) => passengers[passengerKey]?.[MEAL_SSR_KEY] ?? []);
};

/**
 * Seats are taken only from journeys that count as TarlaMax, by fare or by leg room, and that are
 * also among the given keys.
 */
const getMaxSeats = (booking: Booking, passengerKey: string, journeyKeys: readonly string[]) => {
  const seats = getSeatDataFromBookingObject(booking);
  return extractTarlaMaxJourneys(booking)
    .tarlaMaxJournerys.filter((journeyKey) => journeyKeys.includes(journeyKey))
    .flatMap((journeyKey) => Object.values(seats[journeyKey] ?? {}))
    .flatMap((passengers) => passengers[passengerKey] ?? []);
};

/**
 * The leading 0 keeps an empty list from giving -Infinity; an add-on without a final amount counts
 * as 0.
 */
const highest = (addons: readonly { readonly finalAmountOfAddon?: number }[]) =>
  Math.max(0, ...addons.map(({ finalAmountOfAddon = 0 }) => finalAmountOfAddon));

/** What a free flight can't be taken for; of a return trip only the way back counts. */
function getFreeFlightError(booking: Booking, now: Date) {
  if (booking.payments.length) return "Voucher can't be applied while modifying the booking";
  if (isBookingInternational(booking)) return "Voucher can't be applied on International Flights";
  // The second journey is the way back, and a one-way trip falls back to its only journey. With no
  // journey at all the departure becomes now, which is 0 days ahead and so refused.
  const departure = (booking.journeys[1] ?? booking.journeys[0])?.designator.departure ?? now;
  // Calendar days are counted, not hours: 29 days ahead is refused, 30 is accepted.
  return dateUtils.differenceInCalendarDays(departure, now) < 30
    ? "Voucher can't be applied for departure date less than 30 days"
    : undefined;
}

/** How much of a loyalty voucher the booking can take, or why it takes none. */
export function getRedeemableAmount(
  booking: Booking,
  { redeemableAmount, configurationCode }: LoyaltyVoucher,
  passengerKey: string,
  user: UserInfo,
  isModifyFlow = false,
  now = new Date(),
): RedeemResult {
  // Neither the price nor the voucher can be exceeded, and the result is never negative: a seat at
  // 1200 with a voucher of 1000 gives 1000, a balance of -200 gives 0.
  const redeem = (amount: number) => ({ rAmount: Math.max(0, Math.min(amount, redeemableAmount)) });
  const refuse = (message: string) => ({ rAmount: 0, error: errorOf(message) });
  if (!isStandardCode(configurationCode)) return refuse('Cannot apply flight vouchers. Please visit website');

  const birthday = getBirthdayVoucherDetails(booking, user, configurationCode);
  // This error is passed on without an rAmount, whereas refuse sets it to 0, so callers have to
  // allow for a missing amount.
  if (birthday && 'error' in birthday) return birthday;
  // The birthday journey limits only the seat and meal benefits; the balance due further down is
  // that of the whole booking.
  const journeyKeys = birthday ? [birthday.applicableJourneyKey] : booking.journeys.map(({ journeyKey }) => journeyKey);
  const { balanceDue } = booking.breakdown;

  switch (VOUCHER_BENEFIT_TYPES[configurationCode]) {
    case TARLA_MAX_SEAT: {
      // An amount of 0 means no seat or one that costs nothing, and both are refused.
      const amount = highest(getMaxSeats(booking, passengerKey, journeyKeys));
      return amount
        ? redeem(amount)
        : refuse('To apply voucher please add TarlaMax for member against whom voucher was issued.');
    }
    case MEAL_SSR_KEY: {
      const meals = getMeals(booking, passengerKey, journeyKeys);
      // Here the number of meals decides, so a meal priced at 0 is accepted and redeems 0.
      return meals.length
        ? redeem(highest(meals))
        : refuse('To apply voucher please add meal for member against whom voucher was issued.');
    }
    case 'freeFlight': {
      const error = getFreeFlightError(booking, now);
      return error ? refuse(error) : redeem(balanceDue);
    }
    case 'cancelChangeFlight':
      // Needs both an earlier payment and the modify flow; either one alone is refused.
      return booking.payments.length && isModifyFlow
        ? redeem(balanceDue)
        : refuse('Voucher can be applied only to modify/cancel booking');
    default:
      return redeem(balanceDue);
  }
}

/** The fee that holds the last discount, and its price before the discount. */
function getDiscount(addons: readonly (SelectedSeat | SelectedSsr)[]) {
  const discounted = addons.findLast(({ serviceCharges }) =>
    serviceCharges?.some(({ type }) => type === CHARGE.Discount),
  );
  // The amount is read from the first service charge, so it depends on the order of the charges.
  // Without a discounted add-on the key is '' and the amount undefined.
  return { key: discounted?.passengerFeeKey ?? '', amount: discounted?.serviceCharges?.[0]?.amount };
}

/** The discount that the loyalty club gives a passenger on a meal or a TarlaMax seat. */
export function clubDiscountInfo(booking: Booking, passengerKey: string, benefitType: string) {
  const journeyKeys = booking.journeys.map(({ journeyKey }) => journeyKey);
  // Each benefit has its own field names in the result, and a type other than these two gives
  // undefined.
  switch (benefitType) {
    case MEAL_SSR_KEY: {
      const { key, amount } = getDiscount(getMeals(booking, passengerKey, journeyKeys));
      return { mealDiscountAppliedFeeKey: key, mealDiscountActualAmount: amount };
    }
    case TARLA_MAX_SEAT: {
      const { key, amount } = getDiscount(getMaxSeats(booking, passengerKey, journeyKeys));
      return { tarlamaxSeatDiscountAppliedFeeKey: key, tarlamaxSeatDiscountActualAmount: amount };
    }
  }
}
