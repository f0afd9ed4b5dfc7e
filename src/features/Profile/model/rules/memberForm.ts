import type { PanData } from '#/types/club';
import type { UserInfo } from '#/types/user';
import { getCountryCodeInfo } from '#/utils/countries';
import { defaultCountryInfo } from '#/utils/defaultCountryInfo';

/** The backend's texts hold a time without a zone; the day is what they mean. */
const dayOf = (dateTime?: string) => (dateTime ? new Date(dateTime.slice(0, 10)) : null);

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
    dateOfBirth: dayOf(details?.dateOfBirth),
    country: getCountryCodeInfo(`+${phone?.countryCode}`) ?? defaultCountryInfo,
    mobileNumber: phone?.mobileNumberWithoutCC ?? '',
    emailAddress: emailAddresses?.[0]?.email ?? '',
    panCard: panCardOf(member)?.number ?? '',
  };
}

/** A PAN card as the backend keeps it among the member's travel documents. */
export function panDocument(member: UserInfo, number: string): PanData {
  const { title, firstName: first, lastName: last, dateOfBirth } = memberForm(member);
  const upperTitle = title.toUpperCase();
  return {
    documentTypeCode: 'PC',
    number,
    name: { first, middle: '', last, title: upperTitle, suffix: '' },
    gender: upperTitle === 'MR' ? 'Male' : 'Female',
    dateOfBirth: dateOfBirth?.toISOString(),
    birthCountry: 'IN',
    nationality: 'IN',
    issuedByCode: '',
    issuedDate: '1800-01-01T10:19:56.844Z',
    expirationDate: '9999-12-31T00:00:00.000Z',
    default: false,
  };
}
