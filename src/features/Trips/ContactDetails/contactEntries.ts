import type { PrimaryContact } from '#/types/booking';
import type { CountryInfo } from '#/types/country';
import type { ContactChange } from '#/types/travellers';
import { countryOfPhone } from '#/utils/countries';

/** What can be changed of a contact. */
export interface ContactEntries {
  readonly email: string;
  /** Without the country's digits. */
  readonly mobile: string;
  readonly country: CountryInfo;
}

export const entriesOf = ({ emailAddress, phoneNumbers: [phone] }: PrimaryContact): ContactEntries => ({
  email: emailAddress,
  mobile: phone?.mobileNumberWithoutCC ?? '',
  country: countryOfPhone(phone ?? {}),
});

/** The backend wants the middle name behind the first one, where an earlier change has put it already. */
function firstNames({ first, middle }: PrimaryContact['name']) {
  return middle && !first.endsWith(` ${middle}`) ? `${first} ${middle}` : first;
}

export function getContactNewObj(contact: PrimaryContact, { email, mobile, country }: ContactEntries): ContactChange {
  const { name, address, phoneNumbers } = contact;
  return {
    ...contact,
    distributionOption: 'Email',
    emailAddress: email,
    name: { ...name, first: firstNames(name) },
    address: { ...address, city: address.city ?? '' },
    phoneNumbers: [
      {
        ...phoneNumbers[0],
        countryCode: country.dial_code.slice(1),
        countryDetails: country,
        mobileNumberWithoutCC: mobile,
        number: country.dial_code + mobile,
      },
    ],
  };
}

/** What was changed here, on the contact as it is now: somebody else may have changed the rest. */
export function withChanges(current: PrimaryContact, shown: PrimaryContact, wanted: ContactChange) {
  const [now, before, typed] = [entriesOf(current), entriesOf(shown), entriesOf(wanted)];
  const isSameNumber = typed.mobile === before.mobile && typed.country.dial_code === before.country.dial_code;
  const { mobile, country } = isSameNumber ? now : typed;
  return getContactNewObj(current, { email: typed.email === before.email ? now.email : typed.email, mobile, country });
}
