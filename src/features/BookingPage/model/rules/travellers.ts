import type { Booking, Passenger, PersonName } from '#/types/booking';
import { hasMessages } from '#/utils/formMessages';
import { inPlainLetters } from '#/utils/readEntry';
import { validations } from '#/utils/validations';

type Named = { readonly name: PersonName | null };
type Passengers = Booking['passengers'];

/** Fares held without names have travellers who are called "TBA" for the time being. */
export const isPlaceholder = (name?: string | null) => /^tba/i.test(name ?? '');

/** The passport number that such travellers have on flights abroad. */
export const PLACEHOLDER_DOCUMENT = '12341234';

export const isPassengerFilled = (person?: Named) => {
  const { first, last, middle, title } = person?.name ?? {};
  return Boolean(first) && !isPlaceholder(first) && Boolean(last || middle || title);
};

export const checkIfAllPassengersIsNotFilled = (passengers: Passengers) =>
  Object.values(passengers).some(({ name }) =>
    hasMessages(validations.validateNameObjectHWFS(name ? inPlainLetters(name) : {})),
  );

export const checkIfAllInfantsIsNotFilled = ({ passengers }: Booking) =>
  Object.values(passengers).some(({ infant }) => infant && !isPassengerFilled(infant));

export function checkIfAnyPassengerIsSame(names: readonly PersonName[]) {
  const fullNames = names.map(({ title, first, last }) => [title, first, last].join(' ').toLowerCase());
  return new Set(fullNames).size < fullNames.length;
}

export const computeFilledPassengerDetailsCount = (passengers: Passengers) => ({
  filledCount: Object.values(passengers).filter(isPassengerFilled).length,
  totalCount: Object.keys(passengers).length,
});

/** The next one in the booking's order, or else the first who still lacks a name. */
export function getNextUnfilledPassengerKey(passengers: Passengers, currentKey: string) {
  const keys = Object.keys(passengers);
  const followingKeys = keys.slice(keys.indexOf(currentKey) + 1, keys.indexOf(currentKey) + 2);
  return [...followingKeys, ...keys].find((key) => key !== currentKey && !isPassengerFilled(passengers[key]));
}

const TYPE_NAMES = { ADT: 'Adult', CHD: 'Child', SNCT: 'Sr.Citizen' };

const typeNameOf = ({ passengerTypeCode }: Passenger) => TYPE_NAMES[passengerTypeCode];

/** "Adult 2": counted within the type, in the booking's order. */
export function getPassengerTypeTitle(passengers: Passengers, passengerKey: string) {
  const passenger = passengers[passengerKey];
  if (!passenger) return undefined;
  const alike = Object.values(passengers).filter((other) => typeNameOf(other) === typeNameOf(passenger));
  return `${typeNameOf(passenger)} ${alike.indexOf(passenger) + 1}`;
}
