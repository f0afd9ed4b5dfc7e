import type { Place } from '#/types/addons';
import type { Passenger, SegmentSsr } from '#/types/booking';
import { calculateAge } from '#/utils/booking/passengers';
import { BAR_SSR_CODES } from '#/utils/booking/ssrCodes';
import type { LoadedAddons } from '../../types';
import { isAt } from '../committed';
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

/** What the passenger has paid for a drink on the flight; it can't be changed for a cheaper one. */
export const paidDrinkPrice = ({ committed }: LoadedAddons, place: Place) =>
  committed.addons.filter(isAt(place)).find(({ ssr }) => ssr.isConfirmed && isDrink(ssr))?.ssr.finalAmountOfAddon ?? 0;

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
