import type { BoardingPass } from '#/types/boardingPass';
import type { Booking, Passenger } from '#/types/booking';

import type { SearchParams } from '#/types/search';
import { calendarDay } from '#/utils/calendarDay';
import { dateUtils } from '#/utils/dateUtils';
import { HOUR } from '#/utils/durations';
import { getDepartureInstant } from './flight';

type Passengers = Booking['passengers'];

/** Some lists of travellers have their type under `type`. */
interface Traveller extends Partial<Pick<Passenger, 'passengerTypeCode'>> {
  readonly name?: { readonly title?: string } | null;
  readonly type?: string;
}

const TITLES: Readonly<Record<string, string>> = { MR: 'Mr.', MRS: 'Mrs.', MS: 'Miss.', DR: 'Dr.' };
const TYPE_LABELS: Readonly<Record<string, string>> = { CHD: 'Child', SNCT: 'Sr.Citizen' };

const countTravellers = (count: number) => `${count} ${count > 1 ? 'Travellers' : 'Traveller'}`;

export const getTotalNumberOfTravellers = ({ pax }: Pick<SearchParams, 'pax'>) =>
  countTravellers(pax.adult + pax.child + pax.srCitizen + pax.infant);

export const getTotalNumberOfTravellersV2 = (passengers: Passengers) => countTravellers(Object.keys(passengers).length);

export const getTotalNumberOfPassengers = ({ passengers }: Booking) => Object.keys(passengers).length;

/** Without senior citizens. */
export const adultsOf = ({ passengers }: Pick<Booking, 'passengers'>) =>
  Object.values(passengers).filter(({ passengerTypeCode }) => passengerTypeCode === 'ADT');

/** Senior citizens count in none of the numbers. */
export function getPassengersCountObject({ passengers = {} }: Partial<Pick<Booking, 'passengers'>>) {
  const people = Object.values(passengers);
  const noOfAdults = adultsOf({ passengers }).length;
  const noOfChildren = people.filter(({ passengerTypeCode }) => passengerTypeCode === 'CHD').length;
  const noOfInfants = people.filter(({ infant }) => infant).length;
  return { totalPassengers: noOfAdults + noOfChildren + noOfInfants, noOfAdults, noOfChildren, noOfInfants };
}

const getTypeCode = ({ passengerTypeCode, type }: Traveller) => passengerTypeCode ?? type;

export function getPassengerTitle(passenger?: Traveller | null) {
  if (!passenger?.name) return null;
  const { title } = passenger.name;
  if (!title) return '';
  if (title === 'MR' && getTypeCode(passenger) === 'CHD') return 'Mstr';
  return TITLES[title] ?? `${title}.`;
}

/** The traveller's type and gender, "Sr.Citizen, Female". */
export function getPassengerLabel(passenger?: (Traveller & { readonly info?: Partial<Passenger['info']> }) | null) {
  if (!passenger?.name) return undefined;
  const type = TYPE_LABELS[getTypeCode(passenger) ?? ''] ?? 'Adult';
  return `${type}, ${passenger.info?.gender === 2 ? 'Female' : 'Male'}`;
}

/** An infant's pass has its adult's key. Where it has the name as well, the birthday tells them apart. */
export function isInfantsPass({ passengers }: Booking, { passengerKey, passenger }: BoardingPass) {
  const { name, infant } = passengers[passengerKey] ?? {};
  const isNamedOtherwise = name?.first !== passenger.name.first || name.last !== passenger.name.last;
  const birthday = passenger.dateOfBirth && calendarDay.ofTime(passenger.dateOfBirth);
  return (
    isNamedOtherwise || Boolean(birthday && infant?.dateOfBirth && calendarDay.ofTime(infant.dateOfBirth) === birthday)
  );
}

/** Infants come and go until three hours before an international departure, one hour before a domestic one. */
export function isValidForAddRemoveInfant(booking: Booking, isInternational: boolean, now = new Date()) {
  const limit = (isInternational ? 3 : 1) * HOUR;
  return booking.journeys.every((journey) => getDepartureInstant(booking, journey).getTime() - now.getTime() >= limit);
}

export const calculateAge = (dateOfBirth: Date, on = new Date()) => dateUtils.differenceInYears(on, dateOfBirth);
