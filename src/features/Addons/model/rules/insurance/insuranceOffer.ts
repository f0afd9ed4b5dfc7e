import type { InsuranceState } from '#/types/addons';
import type { Booking } from '#/types/booking';
import type { FeatureConfig, TravelInsuranceMeta } from '#/types/config';
import { daysCalculation, getDepartureInstant } from '#/utils/booking/flight';
import { flightsLeft } from '#/utils/booking/flightsLeft';
import { getInsuranceTotal, isInsuranceOnSale, isInsurancePaid } from '#/utils/booking/insurance';
import { segmentsOf } from '#/utils/booking/segments';
import { PLATINUM_CITIZENS } from '#/utils/booking/specialFares';
import { dateUtils } from '#/utils/dateUtils';
import type { AddonsFlow, LoadedAddons } from '../../types';

const INDIA = 'IN';

/** Older bookings say "null" where they mean none. */
const isForeign = (nationality: string | null | undefined) =>
  Boolean(nationality) && nationality !== 'null' && nationality !== INDIA;

const isOtherCitizenThere = ({ passengers }: Booking) =>
  Object.values(passengers).some(
    ({ info, infant }) => isForeign(info.nationality) || (info.nationality === INDIA && isForeign(infant?.nationality)),
  );

const isSwitchedOff = (isAbroad: boolean, features: FeatureConfig) =>
  features.disableInsurance ||
  (isAbroad ? features.disableInternationalInsurance : features.disableDomesticInsurance) === true;

const isLoneSuperSenior = ({ passengers, typeOfSale }: Booking) => {
  const [first, ...others] = Object.values(passengers);
  return others.length === 0 && !first?.infant && typeOfSale.promotionCode === PLATINUM_CITIZENS;
};

/** Whether the trip's travellers are asked at all. */
export function isInsuranceOffered(
  { currentBooking: booking }: LoadedAddons,
  { flow }: AddonsFlow,
  features: FeatureConfig,
  now = new Date(),
) {
  const { booking: isAbroad, origin: startsAbroad } = booking.flags.isInternational;
  if (isSwitchedOff(isAbroad, features) || startsAbroad || isLoneSuperSenior(booking)) return false;
  if (isAbroad && isOtherCitizenThere(booking)) return false;
  if (flightsLeft(segmentsOf(booking)) !== 'all') return false;
  if (booking.journeys.some((journey) => getDepartureInstant(booking, journey) < now)) return false;
  return !isInsurancePaid(booking) || flow === 'modificationFlow';
}

const NO_LIMIT = Number.POSITIVE_INFINITY;

/** Trips that begin too soon or too late, and domestic ones that take too long, are not insured. */
export function isInsurable(booking: Booking, { domestic, international }: TravelInsuranceMeta, now = new Date()) {
  const [onward, back] = booking.journeys;
  if (!onward || !isInsuranceOnSale(booking, now)) return false;
  const departure = getDepartureInstant(booking, onward);
  const daysLeft = daysCalculation(departure, dateUtils.subDays(now, 1));
  const abroad = international?.insurancePrice;
  if (booking.flags.isInternational.booking) return daysLeft <= (abroad?.onwardTrip.allowedDays ?? NO_LIMIT);
  const stay = back ? daysCalculation(getDepartureInstant(booking, back), departure) : 0;
  return daysLeft <= (domestic?.allowedDays ?? NO_LIMIT) && stay <= (abroad?.roundTrip.allowedDays ?? NO_LIMIT);
}

/** Tells whoever moves an insured trip what becomes of the insurance; undefined when it is kept or there was none. */
export function lostInsuranceNotice(
  addons: LoadedAddons,
  addonsFlow: AddonsFlow,
  features: FeatureConfig,
  meta: TravelInsuranceMeta,
  now = new Date(),
) {
  const { currentBooking, insurance } = addons;
  if (insurance.opt || getInsuranceTotal(currentBooking) === 0) return undefined;
  const isOnOffer = isInsuranceOffered(addons, addonsFlow, features, now) && isInsurable(currentBooking, meta, now);
  return `Your travel insurance doesn't cover the new flight.${isOnOffer ? ' Choose it again to keep it.' : ''}`;
}

type Coverage = Pick<
  InsuranceState,
  | 'activeOptionId'
  | 'eligiblePax'
  | 'totalPax'
  | 'isInfantLessThanEligibleAge'
  | 'isPassengerAgeIsGreaterThanEligibleAge'
>;

/** Tells whoever takes the insurance that it leaves somebody out; undefined when it covers everybody. */
export function coverageNotice({ activeOptionId, eligiblePax, totalPax, ...ages }: Coverage) {
  const isSomebodyOutside = ages.isInfantLessThanEligibleAge || ages.isPassengerAgeIsGreaterThanEligibleAge;
  if (activeOptionId !== 1 || !isSomebodyOutside || eligiblePax >= totalPax) return undefined;
  return eligiblePax === 0
    ? 'Travel Assistance is available only for Indian Citizens between the age of 3 months to 70 years'
    : 'Travel Assistance is not available for passengers below 3 months and above 70 years';
}

/** The question before insuring a trip on which somebody stays uninsured. */
export function eligibilityQuestion({
  isInfantLessThanEligibleAge,
  isPassengerAgeIsGreaterThanEligibleAge,
}: Pick<Coverage, 'isInfantLessThanEligibleAge' | 'isPassengerAgeIsGreaterThanEligibleAge'>) {
  const limits = [
    isInfantLessThanEligibleAge ? ['with the infant older than 90 days'] : [],
    isPassengerAgeIsGreaterThanEligibleAge
      ? [isInfantLessThanEligibleAge ? 'passengers below 70 years of age' : 'below 70 years of age']
      : [],
  ].flat();
  return limits.length > 0
    ? `Travel Assistance is available only for passengers ${limits.join(' and ')}. Would you wish to add Travel Assistance?`
    : 'Would you wish to add Travel Assistance?';
}
