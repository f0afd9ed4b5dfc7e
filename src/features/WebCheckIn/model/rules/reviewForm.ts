import { PLACEHOLDER_DOCUMENT } from '#/features/BookingPage/model/rules/travellers';
import type { Booking, Infant, Passenger, TravelDocument } from '#/types/booking';
import type { ByKey } from '#/types/byKey';
import type { CheckinContact, CheckinContactsRequest, CheckinSelection } from '#/types/checkin';
import { birthdaysOf, infantBirthdays, passportExpiryDays } from '#/utils/booking/birthdays';
import { calendarDay, type DayWindow, messageForDay } from '#/utils/calendarDay';
import { getCountryCodeInfo } from '#/utils/countries';
import { defaultCountryInfo } from '#/utils/defaultCountryInfo';
import { hasMessages } from '#/utils/formMessages';
import { isMobileNumberOf, validations } from '#/utils/validations';

const PASSPORT = 'P';
const MINIMUM_PASSPORT_LENGTH = 7;

/** Days as texts, "2024-03-05"; empty until one is chosen. */
export interface Passport {
  readonly number: string;
  readonly nationality: string;
  readonly dateOfBirth: string;
  readonly expirationDate: string;
}

/** How a passenger is reached on a journey, and the passports shown on it. */
export interface ReviewEntry {
  readonly emailAddress: string;
  /** With its plus sign. */
  readonly dial_code: string;
  readonly mobileNumberWithoutCC: string;
  /** The address is that of the primary passenger. */
  readonly isAddressSame: boolean;
  readonly passport: Passport;
  /** Of the infant on the lap. */
  readonly infantPassport: Passport;
}

/** Only what was typed is kept: the rest follows from the booking, which may be loaded again. */
export type TypedEntry = Partial<Omit<ReviewEntry, 'passport' | 'infantPassport'>> & {
  readonly passport?: Partial<Passport>;
  readonly infantPassport?: Partial<Passport>;
};

/** Names what was typed for a passenger on a journey. Once the booking has changed, the form begins anew with it. */
export const entryKeyOf = ({ recordLocator, info }: Booking, journeyKey: string, passengerKey: string) =>
  [recordLocator, info.modifiedDate, journeyKey, passengerKey].join();

const findDocument = (documents?: readonly TravelDocument[] | null) =>
  documents?.find(({ documentTypeCode }) => documentTypeCode === PASSPORT);

/** The passport, unless it is only the placeholder of a held fare. */
export function findPassport(documents?: readonly TravelDocument[] | null) {
  const document = findDocument(documents);
  return document?.number === PLACEHOLDER_DOCUMENT ? undefined : document;
}

const passportOf = (documents?: readonly TravelDocument[] | null, birthday?: string | null): Passport => {
  const { number = '', nationality, dateOfBirth = birthday, expirationDate } = findPassport(documents) ?? {};
  return {
    number,
    nationality: nationality || defaultCountryInfo.code,
    dateOfBirth: calendarDay.ofTime(dateOfBirth ?? ''),
    expirationDate: calendarDay.ofTime(expirationDate ?? ''),
  };
};

export const addressOf = ({ addresses }: Passenger, journeyKey: string) => {
  const address = addresses.find((candidate) => candidate.journeyKey === journeyKey);
  const { lineOne = '', lineTwo = '', lineThree = '', postalCode = '' } = address ?? {};
  return { ...address, text: lineOne + lineTwo + lineThree, postalCode };
};

function contactOf({ contacts, primaryPassengerKey }: Booking, passenger: Passenger, journeyKey: string) {
  if (passenger.passengerKey === primaryPassengerKey) {
    const [phone] = contacts.P?.phoneNumbers ?? [];
    const dialCode = phone?.countryDetails?.dial_code ?? (phone ? `+${phone.countryCode}` : '');
    return {
      emailAddress: contacts.P?.emailAddress ?? '',
      dial_code: dialCode,
      mobileNumberWithoutCC: phone?.mobileNumberWithoutCC ?? '',
    };
  }
  const { emailAddress = '', countryDetails, mobileNumberWithoutCC = '' } = addressOf(passenger, journeyKey);
  return { emailAddress, dial_code: countryDetails?.dial_code ?? defaultCountryInfo.dial_code, mobileNumberWithoutCC };
}

/** What shows for a passenger: what the booking knows, and over it what was typed. */
export function reviewEntry(booking: Booking, journeyKey: string, passenger: Passenger, typed: TypedEntry = {}) {
  const entry: ReviewEntry = {
    isAddressSame: false,
    ...contactOf(booking, passenger, journeyKey),
    ...typed,
    passport: { ...passportOf(passenger.travelDocuments), ...typed.passport },
    infantPassport: {
      ...passportOf(passenger.infant?.travelDocuments, passenger.infant?.dateOfBirth),
      ...typed.infantPassport,
    },
  };
  return entry;
}

export type PassportMessages = { readonly [field in keyof Passport]?: string };

export interface ReviewMessages {
  readonly emailAddress?: string;
  readonly dial_code?: string;
  readonly mobileNumberWithoutCC?: string;
  readonly passport?: PassportMessages;
  readonly infantPassport?: PassportMessages;
}

function isMobileRight({ dial_code, mobileNumberWithoutCC }: ReviewEntry) {
  const country = getCountryCodeInfo(dial_code);
  return country ? isMobileNumberOf(country, mobileNumberWithoutCC) : validations.isMobileValid(mobileNumberWithoutCC);
}

const isPassportNumber = (number: string) =>
  number.trim().length >= MINIMUM_PASSPORT_LENGTH && /^[A-Za-z0-9]*$/.test(number);

function checkPassport(
  booking: Booking,
  { number, dateOfBirth, expirationDate }: Passport,
  birthdays: DayWindow,
): PassportMessages | undefined {
  const messages = {
    ...(!isPassportNumber(number) && { number: 'Enter a valid passport number' }),
    dateOfBirth: messageForDay(birthdays, dateOfBirth, 'Enter a valid date of birth'),
    expirationDate: messageForDay(passportExpiryDays(booking), expirationDate, 'Enter a valid expiry date'),
  };
  return hasMessages(messages) ? messages : undefined;
}

/** Empty where all is well. */
export const checkContact = (entry: ReviewEntry): ReviewMessages => ({
  ...(!validations.isEmailValid(entry.emailAddress) && { emailAddress: 'Enter valid email address' }),
  ...(entry.dial_code.length < 2 && { dial_code: 'Invalid code' }),
  ...(!isMobileRight(entry) && { mobileNumberWithoutCC: 'Please enter a valid mobile number' }),
});

/** Passports count on trips abroad alone. */
export function checkEntry(booking: Booking, passenger: Passenger, entry: ReviewEntry): ReviewMessages {
  const isAbroad = booking.flags.isInternational.booking;
  const passport = isAbroad && checkPassport(booking, entry.passport, birthdaysOf(booking, passenger));
  const infantPassport =
    isAbroad && passenger.infant && checkPassport(booking, entry.infantPassport, infantBirthdays(booking));
  return { ...checkContact(entry), ...(passport && { passport }), ...(infantPassport && { infantPassport }) };
}

/** Those who check in for a journey, the primary passenger first. */
export function passengersOn({ passengers, primaryPassengerKey }: Booking, { segments }: CheckinSelection) {
  const chosen = Object.values(passengers).filter(({ passengerKey }) => segments[0]?.passengers.includes(passengerKey));
  const isPrimary = ({ passengerKey }: Passenger) => passengerKey === primaryPassengerKey;
  return [...chosen.filter(isPrimary), ...chosen.filter((passenger) => !isPrimary(passenger))];
}

const documentOf = (
  { name, gender, travelDocuments }: Pick<Infant, 'name' | 'gender' | 'travelDocuments'>,
  { number, nationality, dateOfBirth, expirationDate }: Passport,
): TravelDocument => ({
  passengerTravelDocumentKey: '',
  gender,
  name,
  ...findDocument(travelDocuments),
  documentTypeCode: PASSPORT,
  number,
  nationality,
  dateOfBirth: calendarDay.toTime(dateOfBirth) ?? '',
  expirationDate: calendarDay.toTime(expirationDate) ?? '',
});

function contactRequest(booking: Booking, journeyKey: string, passenger: Passenger, entry: ReviewEntry) {
  const { emailAddress, dial_code, mobileNumberWithoutCC, isAddressSame, passport, infantPassport } = entry;
  const { info, name, travelDocuments, infant } = passenger;
  const primary = booking.passengers[booking.primaryPassengerKey];
  const address = addressOf((isAddressSame && primary) || passenger, journeyKey);
  const request: CheckinContact = {
    dial_code,
    mobileNumberWithoutCC,
    emailAddress,
    address: address.text,
    pincode: address.postalCode,
    isChildPassenger: passenger.passengerTypeCode === 'CHD',
    isAddressSame,
    travelDocuments: documentOf({ name, gender: info.gender, travelDocuments }, passport),
    infantTravelDocuments: infant && documentOf(infant, infantPassport),
  };
  return request;
}

/** What is saved of those who check in for a journey. */
export function contactsRequest(
  booking: Booking,
  selection: CheckinSelection,
  typed: ByKey<TypedEntry>,
): CheckinContactsRequest {
  const { journeyKey } = selection;
  const contacts = passengersOn(booking, selection).map((passenger) => {
    const { passengerKey } = passenger;
    const entry = reviewEntry(booking, journeyKey, passenger, typed[entryKeyOf(booking, journeyKey, passengerKey)]);
    return [passengerKey, contactRequest(booking, journeyKey, passenger, entry)] as const;
  });
  return {
    contactDetails: Object.fromEntries(contacts),
    primaryPassengerKey: booking.primaryPassengerKey,
    journeyKey,
    ssrsToAdd: [],
  };
}

export const hasAddress = (booking: Booking, journeyKey: string) => {
  const primary = booking.passengers[booking.primaryPassengerKey];
  return primary !== undefined && addressOf(primary, journeyKey).text !== '';
};
