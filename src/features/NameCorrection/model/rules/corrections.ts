import type { Booking, Passenger } from '#/types/booking';
import type { NameCorrectionTerms } from '#/types/config';
import type { CorrectedPassenger } from '#/types/travellers';
import { DAY } from '#/utils/durations';
import { nameCorrectionUtils } from '#/utils/nameCorrection';
import { readName } from '#/utils/readEntry';
import { stringFormatting } from '#/utils/stringFormatting';
import type { NameEntries, NameEntry } from '../types';
import { nameStatusOf } from './nameStatus';

type Name = Required<NameEntry>;

const bookedName = ({ name }: Passenger): Name => ({
  title: name?.title ?? '',
  first: name?.first ?? '',
  last: name?.last ?? '',
});

/** The name as its form shows it. An adult who was booked without a title is "Mr" until another one is chosen. */
export function nameInForm(passenger: Passenger, entry: NameEntry = {}): Name {
  const booked = bookedName(passenger);
  const title = booked.title || (passenger.passengerTypeCode === 'CHD' ? '' : 'MR');
  return { ...booked, title, ...entry };
}

const isSame = (one: string, other: string) => one.toLowerCase() === other.toLowerCase();

/** Nobody means to pay for capitals, or for an apostrophe that the form can't take. */
const correctedPart = (booked: string, typed: string) =>
  isSame(readName(booked), readName(typed)) ? booked : stringFormatting.camelize(readName(typed));

function correctedName(passenger: Passenger, entry?: NameEntry): Name {
  const booked = bookedName(passenger);
  const { title, first, last } = nameInForm(passenger, entry);
  return { title, first: correctedPart(booked.first, first), last: correctedPart(booked.last, last) };
}

const fullName = ({ first, last }: Name) => readName(`${first} ${last}`);

export const isNameFieldChanged = (passenger: Passenger, field: 'first' | 'last', entry?: NameEntry) =>
  bookedName(passenger)[field] !== correctedName(passenger, entry)[field];

type Correction = 'none' | 'title' | 'name' | 'both' | 'refused';

/** What the entries make of a passenger's name. Only a title or a name can be corrected, and a name only a little. */
export function correctionOf(passenger: Passenger, entry?: NameEntry): Correction {
  const [booked, corrected] = [bookedName(passenger), correctedName(passenger, entry)];
  const hasNewTitle = booked.title !== corrected.title;
  const hasNewName = (['first', 'last'] as const).some((field) => isNameFieldChanged(passenger, field, entry));
  if (!hasNewName) return hasNewTitle ? 'title' : 'none';
  if (!nameCorrectionUtils(fullName(booked), fullName(corrected))) return 'refused';
  return hasNewTitle ? 'both' : 'name';
}

/** The passengers whose names can still be corrected, with what the entries make of each. */
export const correctionsOf = (booking: Booking, entries: NameEntries) =>
  Object.values(booking.passengers)
    .filter((passenger) => nameStatusOf(booking, passenger) === 'correctable')
    .map((passenger) => ({ passenger, correction: correctionOf(passenger, entries[passenger.passengerKey]) }));

/** As the backend wants them. */
export const correctedPassengers = (booking: Booking, entries: NameEntries): readonly CorrectedPassenger[] =>
  correctionsOf(booking, entries)
    .filter(({ correction }) => correction !== 'none')
    .map(({ passenger, correction }) => ({
      ...passenger,
      name: correctedName(passenger, entries[passenger.passengerKey]),
      isNameChanged: correction === 'name',
      isTitleChanged: correction === 'title',
    }));

export const holdsNames = ({ passengers }: Booking, corrected: readonly CorrectedPassenger[]) =>
  corrected.every(({ passengerKey, name }) => {
    const booked = passengers[passengerKey]?.name;
    return (['title', 'first', 'last'] as const).every((part) => isSame(booked?.[part] ?? '', name?.[part] ?? ''));
  });

/** In rupees, for each corrected name; free on the first day. */
export function nameCorrectionFee(
  { flags, info }: Booking,
  { fee }: Pick<NameCorrectionTerms, 'fee'>,
  now = new Date(),
) {
  if (now.getTime() - Date.parse(info.createdDate) < DAY) return 0;
  return (flags.isInternational.booking ? fee.international : fee.domestic).INR;
}
