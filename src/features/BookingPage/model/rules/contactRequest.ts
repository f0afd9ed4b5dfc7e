import type { Booking } from '#/types/booking';
import type { HeldTravellersRequest, PrimaryContactRequest } from '#/types/travellers';
import type { AgentInfo, UserInfo } from '#/types/user';
import { flowOfBookingSteps } from '#/utils/booking/flow';
import { stringFormatting } from '#/utils/stringFormatting';
import type { ContactForm } from '../types';
import { placeholders } from './placeholders';

const { camelize } = stringFormatting;

/** The form knows the first number alone. */
function phoneRequests({ contacts }: Booking, { countryDetails, mobileNumberWithoutCC }: ContactForm['mobile']) {
  const [first, ...others] = contacts.P?.phoneNumbers ?? [];
  if (!mobileNumberWithoutCC) return others;
  const { dial_code } = countryDetails;
  const known = first ? { ...first, countryCode: dial_code.slice(1) } : { type: 'Home' };
  return [{ ...known, number: dial_code + mobileNumberWithoutCC, mobileNumberWithoutCC, countryDetails }, ...others];
}

/** Travel agents book at their agency's address, where the third line names who booked. */
function agencyDetails({ contacts }: Booking, { agentId, subAgent, subAgentId, companyName = '' }: AgentInfo) {
  const bookingAgent = Object.keys(subAgent ?? {}).length > 0 ? subAgentId : agentId;
  const {
    lineOne = '',
    lineTwo = '',
    city = '',
    provinceState = '',
    countryCode = '',
    postalCode = '',
  } = contacts.P?.address ?? {};
  const lineThree = `${agentId}#${bookingAgent}#BA-${bookingAgent}`;
  return {
    sourceOrganization: String(agentId),
    companyName,
    address: { lineOne, lineTwo, lineThree, city, provinceState, countryCode, postalCode },
  };
}

/** What the contact form sends. */
export function contactRequest(booking: Booking, contact: ContactForm, member: UserInfo): PrimaryContactRequest {
  const { title, first, last, emailAddress, mobile } = contact;
  const { additionalAgentInfo, address, customerNumber } = member;
  return {
    emailAddress,
    phoneNumbers: phoneRequests(booking, mobile),
    name: { first: camelize(first), last: camelize(last), title: title.toUpperCase(), middle: null, suffix: null },
    cultureCode: 'en-GB',
    distributionOption: 'Email',
    customerNumber,
    country: mobile.countryDetails.name,
    tripDetailsFlow: flowOfBookingSteps(booking) === 'tripDetailsFlow',
    ...(additionalAgentInfo?.isAgent
      ? agencyDetails(booking, additionalAgentInfo)
      : {
          sourceOrganization: '',
          companyName: '',
          address: { countryCode: 'IN', city: booking.contacts.P?.address.city || address?.city || '' },
        }),
  };
}

export function heldTravellersRequest(booking: Booking, contact: ContactForm, member: UserInfo): HeldTravellersRequest {
  const { tripDetailsFlow, sourceOrganization, companyName, ...details } = contactRequest(booking, contact, member);
  return {
    primaryContactApiData: { ...details, notificationPreference: 'None' },
    ...placeholders(booking),
    GSTDetails: null,
  };
}
