import type { PassengerUpdate, PrimaryContactRequest } from '#/types/travellers';
import { Refusal } from '../refusal';
import type { Reservation, Traveller } from './reservation';

/** "2012-03-05T00:00:00.000Z" names a day, whatever the time zone; bookings hold it as a local time. */
const dayOf = (time?: string | null) => (time ? `${time.slice(0, 10)}T00:00:00` : null);

function changeTraveller(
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

export function nameTraveller(reservation: Reservation, { passengerKey, data }: PassengerUpdate) {
  const { name, info } = data;
  if (!name.first.trim() || !name.last.trim()) throw new Refusal(400, 'A first and a last name are needed');
  return changeTraveller(reservation, passengerKey, (traveller) => ({
    ...traveller,
    name,
    info: {
      ...traveller.info,
      gender: Number(info.gender),
      dateOfBirth: dayOf(info.dateOfBirth) ?? traveller.info.dateOfBirth,
    },
  }));
}

export function setContact(reservation: Reservation, contact: PrimaryContactRequest): Reservation {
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
        countryCode: phone.countryDetails.dial_code.replace('+', ''),
      })),
      address,
      cultureCode,
      customerNumber,
    },
  };
}
