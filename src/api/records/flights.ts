import type { PassengerFare, ServiceCharge } from '#/types/booking';
import { listOf, needed, record } from './reading';

// What bookings, search results and boarding passes have in common.

export const NAME = { title: '', first: '', last: '' };

export const DESIGNATOR = {
  origin: needed<string>,
  destination: needed<string>,
  departure: needed<string>,
  arrival: needed<string>,
};

export const IDENTIFIER = { carrierCode: needed<string>, identifier: needed<string> };

export const readCharge = record<ServiceCharge>({
  amount: needed,
  code: null,
  type: needed,
  currencyCode: '',
  detail: '',
});

export const FARE = {
  fareAvailabilityKey: '',
  productClass: '',
  classOfService: '',
  isGoverning: false,
  passengerFares: listOf(
    record<PassengerFare>({
      passengerType: needed,
      fareAmount: needed,
      revenueFare: 0,
      serviceCharges: listOf(readCharge),
    }),
  ),
};

export const LEG = {
  legKey: needed<string>,
  designator: DESIGNATOR,
  flightReference: '',
  legDetails: { operationDetails: {} },
  legInfo: {
    status: 0,
    capacity: 0,
    equipmentType: '',
    equipmentTypeSuffix: null,
    departureTimeUtc: '',
    arrivalTimeUtc: '',
  },
};
