import type { InsuranceState, TravellerAge } from '#/types/addons';
import type { Booking } from '#/types/booking';
import type { TravelInsuranceMeta } from '#/types/config';
import { dateUtils } from '#/utils/dateUtils';
import { HOUR } from '#/utils/durations';
import { netAmount } from './charges';
import { INSURANCE_FEE_KEY } from './feeCodes';
import { daysCalculation, getDepartureInstant } from './flight';

type InternationalPrices = NonNullable<TravelInsuranceMeta['international']>['insurancePrice'];

/** Limits on the time left until the first departure; one that is missing never restricts. */
interface DepartureLimits {
  readonly hours?: number;
  readonly days?: number;
}

const MIN_INFANT_DAYS = 90;

export function isRestrictedPriorToDeparture(booking: Booking, { hours, days }: DepartureLimits, now = new Date()) {
  const [journey] = booking.journeys;
  if (!journey) return false;
  const departure = getDepartureInstant(booking, journey);
  const hoursLeft = Math.floor(Math.abs(departure.getTime() - now.getTime()) / HOUR);
  return (hours !== undefined && hoursLeft < hours) || (days !== undefined && daysCalculation(departure, now) > days);
}

/** The days that an international trip lasts, and those beyond the longest time that its price covers. */
function getInsuredDays({ journeys: [onward, back], flags }: Booking) {
  if (!onward || !flags.isInternational.booking) return { diffInDays: 0, noOfExtraDays: 0 };
  const { differenceInCalendarDays } = dateUtils;
  const diffInDays = back
    ? differenceInCalendarDays(back.designator.arrival, onward.designator.departure) + 1
    : differenceInCalendarDays(onward.designator.arrival, onward.designator.departure);
  return { diffInDays, noOfExtraDays: Math.max(diffInDays - (back ? 8 : 2), 0) };
}

/** Round trips are priced in slabs of 2, 4, 6 and 8 days. */
function getSlab({ slabs }: InternationalPrices['roundTrip'], days: number) {
  const covered = Math.min(Math.max(Math.ceil(days / 2) * 2, 2), 8);
  return slabs.find(({ validity }) => validity === covered);
}

function convertInternational(
  { onwardTrip, roundTrip }: InternationalPrices,
  days: number,
  convert: (price: number) => number,
): InternationalPrices {
  const { below_60, below_70 } = getSlab(roundTrip, days) ?? roundTrip;
  return {
    onwardTrip: { ...onwardTrip, below_60: convert(onwardTrip.below_60), below_70: convert(onwardTrip.below_70) },
    roundTrip: {
      ...roundTrip,
      below_60: convert(below_60),
      below_70: convert(below_70),
      extraDayBelow60: convert(roundTrip.extraDayBelow60),
      extraDayBelow70: convert(roundTrip.extraDayBelow70),
    },
  };
}

type Eligibility = 'below_60' | 'below_70' | 'tooYoung' | 'tooOld' | 'unknown';

function getEligibility({ passengerTypeCode, age, ageInDays = 0 }: TravellerAge): Eligibility {
  if (passengerTypeCode === 'INF') return age > 0 || ageInDays >= MIN_INFANT_DAYS ? 'below_60' : 'tooYoung';
  if (age <= 0) return 'unknown';
  if (age >= 70) return 'tooOld';
  return age > 60 ? 'below_70' : 'below_60';
}

function getEligibleTravellers({ passengers }: Booking, travellers: readonly TravellerAge[]) {
  const judged = Object.keys(passengers)
    .flatMap((key) => travellers.filter(({ paxKey }) => paxKey === key))
    .map((traveller) => ({ ...traveller, eligibility: getEligibility(traveller) }));
  const select = (...kinds: Eligibility[]) => judged.filter(({ eligibility }) => kinds.includes(eligibility));
  const eligible = select('below_60', 'below_70');
  const lastBaby = judged.findLast(({ passengerTypeCode, age }) => passengerTypeCode === 'INF' && age === 0);

  return {
    eligiblePax: eligible.length,
    eligiblePaxKeys: eligible.map(({ paxKey }) => paxKey),
    eligiblePaxBelow_60: select('below_60').length,
    eligiblePaxBelow_70: select('below_70').length,
    isInfantLessThanEligibleAge: lastBaby?.eligibility === 'tooYoung',
    isPassengerAgeIsGreaterThanEligibleAge: select('tooOld').length > 0,
  };
}

const getInsuranceFees = ({ passengers }: Booking) =>
  Object.values(passengers).map(({ fees }) => fees.filter(({ code }) => code === INSURANCE_FEE_KEY));

export const isInsurancePaid = (booking: Booking) =>
  getInsuranceFees(booking)
    .flat()
    .some(({ isConfirmed }) => isConfirmed);

/** Who may be insured, and for how much. The price table is in rupees; it may be empty. */
export function getInsuranceInfo(
  booking: Booking,
  travellers: readonly TravellerAge[] = [],
  { exchangeRate }: { readonly exchangeRate: number },
  { domestic, international }: TravelInsuranceMeta,
) {
  const convert = (price: number) =>
    booking.currencyCode === 'INR' ? price : Math.round(price * exchangeRate * 10) / 10;
  const { diffInDays, noOfExtraDays } = getInsuredDays(booking);
  const eligible = getEligibleTravellers(booking, travellers);
  const bookedFees = getInsuranceFees(booking).flatMap((fees) => fees.slice(0, 1));
  const bookedAmount = bookedFees.at(-1)?.serviceCharges[0]?.amount ?? 0;

  return {
    ...eligible,
    addedFee: bookedAmount * eligible.eligiblePax,
    isInsuranceOpted: bookedFees.length > 0,
    totalPax: travellers.length,
    insurancePriceDomestic: convert(domestic?.insurancePrice ?? 0),
    insurancePriceInternational:
      international && convertInternational(international.insurancePrice, diffInDays, convert),
    noOfExtraDays,
    diffInDays,
  };
}

/** Sold until 24 hours before the departure, and for domestic trips from 90 days before it. */
export const isInsuranceOnSale = (booking: Booking, now: Date) =>
  !isRestrictedPriorToDeparture(
    booking,
    { hours: 24, days: booking.flags.isInternational.booking ? undefined : 90 },
    now,
  );

/** The insurance as it stands after the traveller has added or declined it. */
export function getInsuranceDataReducer(
  booking: Booking,
  travellers: readonly TravellerAge[] | undefined,
  { opt, id }: { readonly opt: boolean; readonly id: number },
  currencyConversionData: { readonly exchangeRate: number },
  travelInsuranceMeta: TravelInsuranceMeta,
): InsuranceState {
  const { isInsuranceOpted, insurancePriceDomestic, ...info } = getInsuranceInfo(
    booking,
    travellers,
    currencyConversionData,
    travelInsuranceMeta,
  );
  return {
    ...info,
    isAlreadyOpted: isInsuranceOpted,
    isLocallyOpted: opt,
    fee: insurancePriceDomestic,
    currencyCode: '',
    opt,
    activeOptionId: id,
  };
}

/** What the booking already pays for insurance. */
export const getInsuranceTotal = (booking: Booking) =>
  netAmount(
    getInsuranceFees(booking)
      .flat()
      .flatMap(({ serviceCharges }) => serviceCharges),
  );

/** What the eligible travellers would pay. */
export function getAddonsInsuranceTotal(
  { journeys }: Booking,
  isInternational: boolean,
  insurance: Pick<
    InsuranceState,
    | 'eligiblePax'
    | 'fee'
    | 'insurancePriceInternational'
    | 'eligiblePaxBelow_60'
    | 'eligiblePaxBelow_70'
    | 'noOfExtraDays'
  >,
) {
  const { insurancePriceInternational: prices, eligiblePaxBelow_60 = 0, eligiblePaxBelow_70 = 0 } = insurance;
  if (!isInternational) return insurance.eligiblePax * insurance.fee;
  if (!prices) return 0;

  const { onwardTrip, roundTrip } = prices;
  if (journeys.length < 2) {
    return eligiblePaxBelow_60 * onwardTrip.below_60 + eligiblePaxBelow_70 * onwardTrip.below_70;
  }
  const extraDays = insurance.noOfExtraDays ?? 0;
  return (
    eligiblePaxBelow_60 * (roundTrip.below_60 + extraDays * roundTrip.extraDayBelow60) +
    eligiblePaxBelow_70 * (roundTrip.below_70 + extraDays * roundTrip.extraDayBelow70)
  );
}
