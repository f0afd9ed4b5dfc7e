import { createSelector } from 'reselect';
import type { AppState } from '#/features/App/model/appState';
import type { Booking } from '#/types/booking';
import type { Maybe } from '#/types/maybe';
import type { RetainedContact } from '#/types/storage';
import type { UserInfo } from '#/types/user';
import { isPNRGenerated } from '#/utils/booking/classification';
import { countryOfPhone } from '#/utils/countries';
import { defaultCountryInfo } from '#/utils/defaultCountryInfo';
import { inPlainLetters } from '#/utils/readEntry';
import type { ContactForm, Mobile } from '../types';

type Source = Partial<ContactForm>;

interface Phone {
  readonly countryCode?: string;
  readonly mobileNumberWithoutCC?: string;
  readonly countryDetails?: Mobile['countryDetails'];
}

const emptyForm: ContactForm = {
  title: 'MR',
  first: '',
  last: '',
  emailAddress: '',
  mobile: { countryDetails: defaultCountryInfo, mobileNumberWithoutCC: '' },
};

function mobileOf({ mobileNumberWithoutCC, ...phone }: Phone = {}): Mobile | undefined {
  return mobileNumberWithoutCC ? { countryDetails: countryOfPhone(phone), mobileNumberWithoutCC } : undefined;
}

const ofBooking = ({ contacts }: Maybe<Booking>): Source => ({
  ...contacts?.P?.name,
  emailAddress: contacts?.P?.emailAddress,
  mobile: mobileOf(contacts?.P?.phoneNumbers[0]),
});

/** The contact of an earlier booking says nothing of one that has been made already. */
function ofEarlierBooking(booking: Maybe<Booking>, contact: Maybe<RetainedContact>): Source {
  if (!contact.retainDetails || isPNRGenerated(booking)) return {};
  const { customerNumber, countryDetails, ...entries } = contact;
  const country = countryDetails || undefined;
  return { ...entries, mobile: mobileOf({ mobileNumberWithoutCC: customerNumber, countryDetails: country }) };
}

const ofMember = ({ name, emailAddresses, phoneNumbers }: UserInfo): Source => ({
  ...(name && inPlainLetters(name)),
  emailAddress: emailAddresses?.[0]?.email,
  mobile: mobileOf(phoneNumbers?.[0]),
});

/** What was typed counts also where it was deleted; of the other sources, the first that knows the field. */
function fill<Field extends keyof ContactForm>(field: Field, typed: Source, sources: readonly Source[]) {
  const known = sources.find((source) => source[field]);
  return typed[field] ?? known?.[field] ?? emptyForm[field];
}

/** The contact as the form shows it and as it is sent. */
export const selectContactForm = createSelector(
  [
    ({ booking }: AppState) => booking.primaryContactDetails,
    ({ booking }: AppState) => booking.currentBooking,
    ({ booking }: AppState) => booking.retainedContact,
    ({ app }: AppState) => app.currentUserInfo,
  ],
  (typed, booking, retained, member): ContactForm => {
    const sources = [ofBooking(booking), ofEarlierBooking(booking, retained), ofMember(member)];
    return {
      title: fill('title', typed, sources),
      first: fill('first', typed, sources),
      last: fill('last', typed, sources),
      emailAddress: fill('emailAddress', typed, sources),
      mobile: fill('mobile', typed, sources),
    };
  },
);
