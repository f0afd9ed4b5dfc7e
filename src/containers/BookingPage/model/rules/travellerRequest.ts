import type { Booking, Passenger } from '#/types/booking';
import type { PassengerUpdate } from '#/types/travellers';
import type { TravellerForm } from '../types';
import { isPlaceholder } from './travellers';

/** Who was booked without a name gets one free of charge. */
const hadNoName = ({ name, fees }: Passenger) => isPlaceholder(name?.first) && fees.some(({ code }) => code === 'HWSF');

export function passengerUpdate(
  { passengers }: Booking,
  passengerKey: string,
  { title, first, last }: TravellerForm,
): PassengerUpdate {
  const passenger = passengers[passengerKey];
  return {
    passengerKey,
    waiveNameChangeFees: passenger !== undefined && hadNoName(passenger),
    data: {
      name: { first, last, middle: passenger?.name?.middle, title: title.toUpperCase() },
      info: { gender: title === 'MR' || title === 'DR' ? '1' : '2' },
    },
  };
}
