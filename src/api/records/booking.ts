import type { CreateBookingAnswer } from '#/types/availability';
import type {
  BookedSeat,
  Booking,
  BookingComment,
  BookingPayment,
  ChargeTotals,
  ContactPhone,
  Fare,
  FareLockOffer,
  Infant,
  Journey,
  Leg,
  Passenger,
  PassengerAddress,
  PassengerCharges,
  PassengerFee,
  PassengerSegment,
  PersonName,
  PrimaryContact,
  Segment,
  SegmentSsr,
  TravelDocument,
} from '#/types/booking';
import type { ByKey } from '#/types/byKey';
import { journeysLeft } from '#/utils/booking/flightsLeft';
import { mapValues } from '#/utils/mapValues';
import { DESIGNATOR, FARE, IDENTIFIER, LEG, NAME, readCharge } from './flights';
import { asSent, byKey, listOf, needed, oneOrMore, or, type Reader, readableOf, record } from './reading';
import { stationsOf } from './stations';

// Sums, and who flies when, are needed: with anything in their place, a booking that is due would seem paid.

export const readContact = record<PrimaryContact>({
  name: NAME,
  emailAddress: '',
  phoneNumbers: readableOf(record<ContactPhone>({ number: '', countryCode: '', mobileNumberWithoutCC: needed })),
  address: { countryCode: '' },
});

/** By passenger: each entry repeats the key under which it stands, or leaves it out. */
const byPassenger =
  <T>(read: Reader<T>): Reader<ByKey<T>> =>
  (received) =>
    mapValues({ ...(received as ByKey<object>) }, (entry, passengerKey) => read({ ...entry, passengerKey }));

const readTotals = or(undefined, record<ChargeTotals>({ total: needed, taxes: needed, charges: listOf(readCharge) }));

const CHARGES = { seats: readTotals, services: readTotals, specialServices: readTotals, infant: readTotals };

const readPayment = record<BookingPayment>({
  code: needed,
  amounts: { amount: needed, currencyCode: needed, collected: needed, collectedCurrencyCode: needed },
  sourcePointOfSale: { organizationCode: '' },
  createdDate: '',
  modifiedDate: '',
  status: 0,
  authorizationStatus: 0,
  details: {},
});

const readFee = record<PassengerFee>({
  passengerFeeKey: '',
  code: null,
  ssrCode: null,
  ssrNumber: 0,
  flightReference: null,
  note: null,
  createdDate: '',
  override: false,
  isConfirmed: false,
  serviceCharges: listOf(readCharge),
});

const TRAVELLER = {
  name: or(null, record<PersonName>(NAME)),
  fees: listOf(readFee),
  travelDocuments: listOf(record<TravelDocument>({ passengerTravelDocumentKey: '', documentTypeCode: '', number: '' })),
};

const PERSON = { dateOfBirth: null, gender: null, nationality: null };

const readPassenger = record<Passenger>({
  ...TRAVELLER,
  passengerKey: needed,
  passengerTypeCode: needed,
  info: PERSON,
  addresses: listOf(record<PassengerAddress>({ journeyKey: '' })),
  infant: or(null, record<Infant>({ ...TRAVELLER, ...PERSON })),
});

const readSeat = record<BookedSeat>({
  unitKey: needed,
  unitDesignator: '',
  seatInformation: { propertyList: {} },
});

const readSsr = record<SegmentSsr>({
  ssrCode: '',
  ssrKey: '',
  ssrNumber: 0,
  feeCode: asSent,
  note: null,
  market: { origin: '', destination: '' },
  count: 1,
});

const readSegment = record<Segment>({
  segmentKey: needed,
  designator: DESIGNATOR,
  identifier: IDENTIFIER,
  flightReference: '',
  international: false,
  isConfirming: false,
  isStandby: false,
  isCheckinable: false,
  fares: listOf(record<Fare>(FARE)),
  legs: oneOrMore(record<Leg>(LEG)),
  passengerSegment: byPassenger(
    record<PassengerSegment>({
      passengerKey: needed,
      liftStatus: 0,
      hasInfant: false,
      seats: listOf(readSeat),
      ssrs: listOf(readSsr),
    }),
  ),
});

export const readJourney = record<Journey>({
  journeyKey: needed,
  designator: DESIGNATOR,
  stops: 1,
  flightType: 0,
  segments: oneOrMore(readSegment),
});

const readFields = record<Booking>({
  recordLocator: (received) => (received ? String(received) : null),
  currencyCode: needed,
  primaryPassengerKey: '',
  isFareBreakupHidden: false,
  isPromoCodeApplied: false,
  isNewBooking: false,
  info: {
    status: needed,
    paidStatus: needed,
    channelType: 0,
    bookedDate: '',
    createdDate: '',
    modifiedDate: '',
  },
  flags: {
    isInternational: { booking: needed, origin: false, destination: false },
    DepartingIndia: {},
    isCheckinable: false,
    isCheckedin: false,
    isBookingModifiable: false,
    isBookingCancellable: false,
    isAddonAllowed: false,
    isEditContact: false,
  },
  typeOfSale: {},
  sales: { source: { organizationCode: '', agentCode: '' }, created: { organizationCode: '' } },
  contacts: { P: or(undefined, readContact) },
  breakdown: {
    totalAmount: needed,
    balanceDue: needed,
    authorizedBalanceDue: needed,
    journeyTotals: { totalAmount: 0, totalTax: 0, totalDiscount: 0 },
    journeys: byKey(record<{ totalAmount: number; totalTax: number }>({ totalAmount: needed, totalTax: needed })),
    passengerTotals: CHARGES,
    passengers: byKey(record<PassengerCharges>(CHARGES)),
  },
  payments: listOf(readPayment),
  journeys: listOf(readJourney),
  passengers: byPassenger(readPassenger),
  hold: {},
  locators: { recordLocators: [], numericRecordLocator: '' },
  fareLockPrice: readableOf(record<FareLockOffer>({ ssrCode: needed, price: needed, available: false })),
  convenienceFeeCodes: [],
  stationCodeTimeZoneOffsets: {},
  stationsFullName: {},
  changeHistories: {},
  onScreenInfos: {},
  comments: listOf(record<BookingComment>({ type: 0, text: '' })),
});

interface OfFirstJourney {
  readonly flags: { readonly isInternational: Omit<Booking['flags']['isInternational'], 'booking'> };
  readonly breakdown: { readonly journeyTotals: Omit<Booking['breakdown']['journeyTotals'], 'totalDiscount'> };
}

const readFirstJourney = record<OfFirstJourney>({
  flags: { isInternational: { origin: needed, destination: needed } },
  breakdown: { journeyTotals: { totalAmount: needed, totalTax: needed } },
});

/** A trip without journeys was cancelled. */
export const readBooking: Reader<Booking> = (received) => {
  const booking = readFields(received);
  const firstPassenger = needed<string>(Object.keys(booking.passengers)[0]);
  // All that a new booking holds is new; of a booked trip, this date tells what is paid.
  if (booking.recordLocator) needed(booking.info.modifiedDate);
  if (booking.journeys.length > 0) readFirstJourney(received);
  if (journeysLeft(booking).length > 0) needed(Object.keys(booking.breakdown.journeys)[0]);
  const legs = booking.journeys.flatMap(({ segments }) => segments).flatMap((segment) => segment.legs);
  const stations = stationsOf(legs, booking);
  for (const { designator } of legs) {
    needed(stations.stationCodeTimeZoneOffsets[designator.origin]);
    needed(stations.stationCodeTimeZoneOffsets[designator.destination]);
  }
  return {
    ...booking,
    ...stations,
    primaryPassengerKey: booking.primaryPassengerKey || firstPassenger,
  };
};

export interface BookingAnswer {
  readonly data: Booking;
}

export const readBookingAnswer = record<BookingAnswer>({ data: readBooking });

/** For a session that may have none open. */
export const readAnyBooking = record<{ readonly data: Booking | null }>({ data: or(null, readBooking) });

export interface TripAnswer {
  readonly bookingData: Booking;
}

export const readTripAnswer = record<TripAnswer>({ bookingData: readBooking });

export const readCreateAnswer = record<CreateBookingAnswer>({ errors: [], data: or(null, readBooking) });
