import type { Place } from '#/types/addons';
import type { Booking, Passenger, PassengerFee, SegmentSsr } from '#/types/booking';
import { calculateAge } from '#/utils/booking/passengers';
import { findSegment, isFeeOn } from '#/utils/booking/segments';
import { BAR_SSR_CODES } from '#/utils/booking/ssrCodes';
import type { MealFlight } from './mealFlight';

export const DRINKING_AGE = 25;
export const HOURS_OF_NOTICE_FOR_DRINKS = 6;

/** Between these stations nothing is served, either way. */
const DRY_ROUTES = [
  ['AMD', 'BKK'],
  ['DEL', 'JED'],
  ['DEL', 'KBL'],
  ['CCU', 'DAC'],
  ['BOM', 'CMB'],
  ['BOM', 'JED'],
  ['BOM', 'RUH'],
  ['GAU', 'DAC'],
  ['CCJ', 'JED'],
  ['IXM', 'CMB'],
  ['HYD', 'JED'],
  ['SXR', 'MED'],
];

export const isDrink = ({ ssrCode }: Pick<SegmentSsr, 'ssrCode'>) => BAR_SSR_CODES.includes(ssrCode);

/** The price of the drink that the passenger has paid for; a booked drink can't be changed for a cheaper one. */
export function paidDrinkPrice(booking: Booking, { journeyKey, segmentKey, passengerKey }: Place) {
  const segment = findSegment(booking, journeyKey, segmentKey);
  if (!booking.recordLocator || !segment) return 0;
  const fees = booking.passengers[passengerKey]?.fees ?? [];
  const isDrinkOnFlight = (fee: PassengerFee) => isDrink({ ssrCode: fee.code ?? '' }) && isFeeOn(segment, fee);
  return fees.find(isDrinkOnFlight)?.serviceCharges[0]?.amount ?? 0;
}

const dayOf = (time: string) => new Date(time.slice(0, 10));

/** What keeps the passenger from ordering alcohol for the flight; undefined where nothing does. */
export function whyNoDrinks({ segment, hoursLeft }: MealFlight, passenger: Passenger | undefined) {
  if (!segment.international) return 'Alcohol is not available on this flight';
  const { origin, destination, departure } = segment.designator;
  const isDry = DRY_ROUTES.some((route) => route.includes(origin) && route.includes(destination));
  if (isDry || hoursLeft <= HOURS_OF_NOTICE_FOR_DRINKS) return 'Service Not Available';

  const { dateOfBirth } = passenger?.info ?? {};
  return dateOfBirth && calculateAge(dayOf(dateOfBirth), dayOf(departure)) >= DRINKING_AGE
    ? undefined
    : `Alcohol can be pre-booked if you are ${DRINKING_AGE} yrs and above`;
}
