import type { Passenger, TravelDocument } from '#/types/booking';
import { calendarDay } from '#/utils/calendarDay';
import { countryOf } from '#/utils/countryOf';
import { defaultCountryInfo } from '#/utils/defaultCountryInfo';
import { readName, readNumber } from '#/utils/readEntry';
import type { Mobile, TravellerForm } from '../types';
import { isPassengerFilled, isPlaceholder, PLACEHOLDER_DOCUMENT } from './travellers';

const CLUB_MEMBER = 'OAFF';

export const identityDocumentOf = (documents: readonly TravelDocument[] | null = []) =>
  documents?.find(({ documentTypeCode }) => documentTypeCode !== CLUB_MEMBER);

export const membershipOf = ({ travelDocuments }: Passenger) =>
  travelDocuments.find(({ documentTypeCode }) => documentTypeCode === CLUB_MEMBER);

function frequentFlyerOf(passenger: Passenger): Mobile | string {
  const member = membershipOf(passenger);
  if (member?.number.includes('@')) return member.number;
  const countryDetails = countryOf(member?.nationality);
  const number = readNumber(`+${member?.number ?? ''}`, countryDetails); // most begin with the country's digits
  return { countryDetails, mobileNumberWithoutCC: number.replace('+', '') };
}

const dayOf = (time?: string | null) => (time ? calendarDay.ofTime(time) : undefined);

/** Names, birthdays and passports that stood in for the real ones don't show. */
export const knownName = (name?: string) => (isPlaceholder(name) ? '' : readName(name ?? ''));
export const knownBirthday = (time?: string | null, name?: string) => (!isPlaceholder(name) && dayOf(time)) || '';
export function knownPapers(document?: TravelDocument) {
  const isReal = document && document.number !== PLACEHOLDER_DOCUMENT;
  return { number: isReal ? document.number : '', expirationDate: (isReal && dayOf(document.expirationDate)) || '' };
}

/** A traveller as the booking has them. */
export function travellerForm(passenger: Passenger): TravellerForm {
  const { name, info, travelDocuments, passengerTypeCode } = passenger;
  const document = identityDocumentOf(travelDocuments);
  return {
    title: name?.title || (passengerTypeCode === 'CHD' ? 'MS' : 'MR'),
    first: knownName(name?.first),
    last: knownName(name?.last),
    dateOfBirth: knownBirthday(info.dateOfBirth, name?.first),
    ...knownPapers(document),
    nationality: document?.nationality ?? defaultCountryInfo.code,
    organizationName: document?.organizationName ?? '',
    nameOnCertificate: document?.nameOnCertificate ?? '',
    frequentFlyer: frequentFlyerOf(passenger),
  };
}

/** Whether something was typed for a traveller who has a name that the booking doesn't hold. */
export function hasUnsavedEntries(passenger: Passenger, entries: Partial<TravellerForm> = {}) {
  const saved = travellerForm(passenger);
  return isPassengerFilled(passenger) && JSON.stringify({ ...saved, ...entries }) !== JSON.stringify(saved);
}
