/*
 * Turns a member's record into the flat values of the profile form, and those values into a PAN
 * document. Whatever the record lacks becomes an empty string or the default country, so the form
 * has no undefined fields. Only the first phone number and the first email address are used.
 */
import type { PanData } from '#/types/club';
import type { UserInfo } from '#/types/user';
import { calendarDay } from '#/utils/calendarDay';
import { getCountryCodeInfo } from '#/utils/countries';
import { defaultCountryInfo } from '#/utils/defaultCountryInfo';

/** A member with several cards shows the last one. */
export const panCardOf = ({ travelDocuments = [] }: UserInfo) =>
  travelDocuments.findLast(({ documentTypeCode }) => documentTypeCode === 'PC');

/** The member's record as the form shows it. */
export function memberForm(member: UserInfo) {
  const { name, emailAddresses, phoneNumbers, details } = member;
  const phone = phoneNumbers?.[0];
  return {
    title: name?.title ?? '',
    firstName: name?.first ?? '',
    lastName: name?.last ?? '',
    dateOfBirth: calendarDay.ofTime(details?.dateOfBirth ?? ''),
    country: getCountryCodeInfo(`+${phone?.countryCode}`) ?? defaultCountryInfo,
    mobileNumber: phone?.mobileNumberWithoutCC ?? '',
    emailAddress: emailAddresses?.[0]?.email ?? '',
    panCard: panCardOf(member)?.number ?? '',
  };
}

/** A PAN card as the backend keeps it among the member's travel documents. */
export function panDocument(member: UserInfo, number: string): PanData {
  // Read through memberForm, so a missing name goes into the document as an empty string, and the
  // birthday, which the form holds as a calendar day, is turned back into a time below.
  const { title, firstName: first, lastName: last, dateOfBirth } = memberForm(member);
  // The record's spelling may vary: 'Mr' has to pass the comparison with 'MR' below.
  const upperTitle = title.toUpperCase();
  return {
    documentTypeCode: 'PC',
    number,
    name: { first, middle: '', last, title: upperTitle, suffix: '' },
    gender: upperTitle === 'MR' ? 'Male' : 'Female',
    dateOfBirth: calendarDay.toTime(dateOfBirth),
    birthCountry: 'IN',
    nationality: 'IN',
    issuedByCode: '',
    issuedDate: '1800-01-01T10:19:56.844Z',
    expirationDate: '9999-12-31T00:00:00.000Z',
    default: false,
  };
}
