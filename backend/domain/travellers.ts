import type { PrimaryContact, TravelDocument } from '#/types/booking';
import type {
  GstContactRequest,
  HeldTravellersRequest,
  IdentityDocument,
  InfantRequest,
  PassengerUpdate,
  PhoneRequest,
} from '#/types/travellers';
import { Refusal } from '../refusal';
import type { LapInfant, Reservation, Traveller } from './reservation';

const CLUB_MEMBER = 'OAFF';

/** "2012-03-05T00:00:00.000Z" names a day, whatever the time zone; bookings hold it as a local time. */
const dayOf = (time?: string | null) => (time ? `${time.slice(0, 10)}T00:00:00` : null);

export function changeTraveller(
  reservation: Reservation,
  passengerKey: string,
  change: (traveller: Traveller) => Traveller,
): Reservation {
  if (!reservation.travellers.some((traveller) => traveller.passengerKey === passengerKey)) {
    throw new Refusal(404, 'nsk-server:PassengerNotFound');
  }
  const travellers = reservation.travellers.map((traveller) =>
    traveller.passengerKey === passengerKey ? change(traveller) : traveller,
  );
  return { ...reservation, travellers };
}

function documentRecord(owner: string, document: Partial<IdentityDocument>): TravelDocument {
  const { documentTypeCode = 'P', number = '', passengerTravelDocumentKey, expirationDate, ...details } = document;
  return {
    ...details,
    documentTypeCode,
    number,
    expirationDate: dayOf(expirationDate),
    passengerTravelDocumentKey: passengerTravelDocumentKey || ['document', owner, documentTypeCode].join('_'),
  };
}

/** One document proves who somebody is, beside the club's membership number. One without a number takes it away. */
const withDocument = (documents: readonly TravelDocument[], added: TravelDocument) => {
  const isClubMember = ({ documentTypeCode }: TravelDocument) => documentTypeCode === CLUB_MEMBER;
  const others = documents.filter((document) => isClubMember(document) !== isClubMember(added));
  return added.number ? [...others, added] : others;
};

export function nameTraveller(
  reservation: Reservation,
  { passengerKey, data: { name, info }, frequentFlyerData }: PassengerUpdate,
) {
  if (!name.first.trim() || !name.last.trim()) throw new Refusal(400, 'A first and a last name are needed');
  return changeTraveller(reservation, passengerKey, (traveller) => ({
    ...traveller,
    name,
    info: {
      ...traveller.info,
      gender: Number(info.gender),
      dateOfBirth: info.dateOfBirth === undefined ? traveller.info.dateOfBirth : dayOf(info.dateOfBirth),
    },
    travelDocuments: frequentFlyerData
      ? withDocument(traveller.travelDocuments, {
          documentTypeCode: CLUB_MEMBER,
          number: frequentFlyerData.number,
          nationality: frequentFlyerData.nationality,
          issuedByCode: frequentFlyerData.issuedByCode,
          passengerTravelDocumentKey: ['document', passengerKey, CLUB_MEMBER].join('_'),
        })
      : traveller.travelDocuments,
  }));
}

export const giveDocument = (reservation: Reservation, passengerKey: string, document: Partial<IdentityDocument>) =>
  changeTraveller(reservation, passengerKey, (traveller) => ({
    ...traveller,
    travelDocuments: withDocument(traveller.travelDocuments, documentRecord(passengerKey, document)),
  }));

const infantRecord = (passengerKey: string, infant: InfantRequest): LapInfant => ({
  name: infant.name,
  dateOfBirth: dayOf(infant.dateOfBirth),
  gender: Number(infant.gender),
  nationality: infant.specialCategoryInfo?.nationality ?? null,
  travelDocuments: infant.specialCategoryInfo?.number
    ? [documentRecord(`${passengerKey}_infant`, infant.specialCategoryInfo)]
    : [],
});

/** Without an infant the passenger travels alone. */
export function setInfant(reservation: Reservation, passengerKey: string, infant?: InfantRequest) {
  const changed = changeTraveller(reservation, passengerKey, (traveller) => ({
    ...traveller,
    infant: infant && infantRecord(passengerKey, infant),
  }));
  const infants = changed.travellers.filter((traveller) => traveller.infant).length;
  const hasRoom = changed.journeys.every(({ flights }) => flights.every(({ aircraft }) => infants <= aircraft.infants));
  if (infant && !hasRoom) throw new Refusal(400, 'nsk:Exceptions:CreateFailed');
  return changed;
}

type NewContact = Omit<PrimaryContact, 'phoneNumbers'> & {
  readonly phoneNumbers: readonly PhoneRequest[];
};

export function setContact(reservation: Reservation, contact: NewContact): Reservation {
  const { name, emailAddress, phoneNumbers, address, cultureCode, customerNumber } = contact;
  if (!emailAddress.includes('@')) throw new Refusal(400, 'An e-mail address is needed');
  return {
    ...reservation,
    contact: {
      name,
      emailAddress,
      phoneNumbers: phoneNumbers.map((phone) => ({
        ...phone,
        number: phone.number.replace('+', ''),
        countryCode: phone.countryCode ?? phone.countryDetails?.dial_code.replace('+', '') ?? '91',
      })),
      address,
      cultureCode,
      // A guest may change it, too.
      customerNumber: customerNumber ?? reservation.contact?.customerNumber,
    },
  };
}

export function setGst(reservation: Reservation, gst?: GstContactRequest): Reservation {
  if (!gst) return { ...reservation, gst: undefined };
  const { customerNumber, companyName, emailAddress } = gst;
  return { ...reservation, gst: { customerNumber, companyName, emailAddress } };
}

/** The travellers of a fare that is held without names are called something for the time being. */
export function setHeldTravellers(reservation: Reservation, request: HeldTravellersRequest) {
  const withContact = setContact(reservation, request.primaryContactApiData);
  const withPassengers = Object.entries(request.passengers).reduce(
    (changed, [passengerKey, { specialCategoryInfo, ...data }]) => {
      const named = nameTraveller(changed, { passengerKey, data, waiveNameChangeFees: true });
      return specialCategoryInfo?.number ? giveDocument(named, passengerKey, specialCategoryInfo) : named;
    },
    withContact,
  );
  return Object.entries(request.infants).reduce(
    (changed, [passengerKey, infant]) => setInfant(changed, passengerKey, infant),
    withPassengers,
  );
}
