import type { TravelDocument } from '#/types/booking';
import type { CheckinContact, CheckinContactsRequest } from '#/types/checkin';
import { countryCodes } from '#/utils/countryCodes';
import type { Reservation, Traveller } from './reservation';

const withPassport = (documents: readonly TravelDocument[] | null, passport: TravelDocument) => [
  ...(documents ?? []).filter(({ documentTypeCode }) => documentTypeCode !== passport.documentTypeCode),
  passport,
];

/** Without an address of their own, travellers are written to where the booking was made. */
const homeOf = ({ contact }: Reservation) => {
  const { lineOne, city, countryCode } = contact?.address ?? {};
  return lineOne || city || countryCode;
};

function withContact(
  reservation: Reservation,
  traveller: Traveller,
  contact: CheckinContact,
  journeyKey: string,
): Traveller {
  const { travelDocuments, infantTravelDocuments, dial_code, mobileNumberWithoutCC, emailAddress } = contact;
  const address = {
    journeyKey,
    countryDetails: countryCodes.find((country) => country.dial_code === dial_code),
    mobileNumberWithoutCC,
    emailAddress,
    lineOne: contact.address || homeOf(reservation),
    postalCode: contact.pincode,
  };
  const { infant } = traveller;
  return {
    ...traveller,
    addresses: [...traveller.addresses.filter((present) => present.journeyKey !== journeyKey), address],
    travelDocuments: travelDocuments.number
      ? withPassport(traveller.travelDocuments, travelDocuments)
      : traveller.travelDocuments,
    infant:
      infant && infantTravelDocuments?.number
        ? { ...infant, travelDocuments: withPassport(infant.travelDocuments, infantTravelDocuments) }
        : infant,
  };
}

/** How the passengers of a journey are reached, and the passports that they show. */
export const saveCheckinContacts = (
  reservation: Reservation,
  { contactDetails, journeyKey }: CheckinContactsRequest,
): Reservation => ({
  ...reservation,
  travellers: reservation.travellers.map((traveller) => {
    const contact = contactDetails[traveller.passengerKey];
    return contact ? withContact(reservation, traveller, contact, journeyKey) : traveller;
  }),
});
