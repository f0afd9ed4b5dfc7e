/*
 * Small builders nest into each other, from charges, fees and seats up to segments, journeys and a
 * whole booking. The parts refer to one another by passenger key and flight reference, so a test
 * must use the same keys throughout. Overrides are spread last and one level deep: a nested object
 * given by a test replaces the default one whole. What passengers hold is named on the segment,
 * but only the booking builder knows the full passenger list and completes the entries.
 */
import type {
  Booking,
  BookingPayment,
  Fare,
  Journey,
  Passenger,
  PassengerFee,
  PassengerSegment,
  Segment,
  SegmentSsr,
  ServiceCharge,
} from '#/types/booking';

// Builds booking records for tests: every field has a value, and a test names those that matter to it.

export const chargeOf = (type: number, amount: number, code: string | null = null): ServiceCharge => ({
  amount,
  code,
  type,
  currencyCode: 'INR',
  detail: '',
});

/**
 * The key comes from the code, so two fees with one code share a key unless the test sets another.
 * Without overrides a fee has no charges and belongs to no flight.
 */
export const feeOf = (code: string, fields: Partial<PassengerFee> = {}): PassengerFee => ({
  passengerFeeKey: `fee-${code}`,
  code,
  ssrCode: null,
  ssrNumber: 1,
  flightReference: null,
  note: null,
  createdDate: '2024-03-01T10:00:00',
  override: false,
  isConfirmed: true,
  serviceCharges: [],
  ...fields,
});

export const ssrOf = (ssrCode: string): SegmentSsr => ({
  ssrCode,
  ssrKey: `ssr-${ssrCode}`,
  ssrNumber: 1,
  note: null,
  market: { origin: '', destination: '' },
  count: 1,
});

/**
 * The designator doubles as the unit key, so a test can look for '12A' in either place. LEGROOM
 * stays undefined unless given.
 */
export const seatOf = (unitDesignator: string, LEGROOM?: 'TRUE') => ({
  unitKey: unitDesignator,
  unitDesignator,
  seatInformation: { propertyList: { LEGROOM } },
});

/**
 * The amount feeds the availability key and the default passenger fare. A test that passes its own
 * passengerFares changes only the latter: class TS with amount 0 and an empty list still has the
 * key 'TS-0'. Fares of the same class and amount share a key unless it is overridden.
 */
export const fareOf = (productClass: string, fareAmount = 3000, fields: Partial<Fare> = {}): Fare => ({
  fareAvailabilityKey: `${productClass}-${fareAmount}`,
  productClass,
  classOfService: 'Y',
  isGoverning: true,
  passengerFares: [
    {
      passengerType: 'ADT',
      fareAmount,
      revenueFare: fareAmount,
      serviceCharges: [chargeOf(0, fareAmount)],
    },
  ],
  ...fields,
});

export const passengerOf = (passengerKey: string, fields: Partial<Passenger> = {}): Passenger => ({
  passengerKey,
  passengerTypeCode: 'ADT',
  name: { title: 'MR', first: 'Arjun', last: 'Rao' },
  info: { dateOfBirth: '1985-04-12', gender: 1, nationality: 'IN' },
  fees: [],
  travelDocuments: [],
  addresses: [],
  infant: null,
  ...fields,
});

/** What the named passengers hold on a segment; the booking adds an empty entry for the others. */
type Held = Readonly<Record<string, Partial<PassengerSegment>>>;

/**
 * Also accepts undefined, which gives an entry for a passenger who holds nothing.
 */
const holdingsOf = (passengerKey: string, held: Partial<PassengerSegment> = {}): PassengerSegment => ({
  passengerKey,
  liftStatus: 0,
  hasInfant: false,
  seats: [],
  ssrs: [],
  ...held,
});

/**
 * Makes a segment with a single leg, which shares its designator and flight reference. Local times
 * are reused as the UTC times, so tests on time zones must rely on the booking's station offsets
 * instead.
 */
export function segmentOf(
  origin: string,
  destination: string,
  departure: string,
  arrival: string,
  { held = {}, ...fields }: Partial<Segment> & { readonly held?: Held } = {},
): Segment {
  const designator = { origin, destination, departure, arrival };
  // From DEL to AMD on 2024-03-10 this gives '20240310 ZV 123 DELAMD'. It is built before the
  // overrides apply, so a segment with another identifier still has 123 in its reference.
  const flightReference = `${departure.slice(0, 10).replaceAll('-', '')} ZV 123 ${origin}${destination}`;
  const legInfo = {
    status: 0,
    capacity: 189,
    equipmentType: '737',
    equipmentTypeSuffix: '189',
    departureTime: departure,
    arrivalTime: arrival,
    departureTimeUtc: departure,
    arrivalTimeUtc: arrival,
  };
  return {
    segmentKey: `${origin}-${destination}`,
    designator,
    identifier: { carrierCode: 'ZV', identifier: '123' },
    flightReference,
    international: false,
    isConfirming: false,
    isStandby: false,
    isCheckinable: true,
    fares: [fareOf('TS')],
    legs: [{ legKey: `leg-${origin}-${destination}`, designator, flightReference, legInfo }],
    passengerSegment: Object.fromEntries(
      Object.entries(held).map(([passengerKey, entry]) => [passengerKey, holdingsOf(passengerKey, entry)]),
    ),
    ...fields,
  };
}

/**
 * The tuple type demands at least one segment, as the ends are read from the first and the last.
 * DEL-AMD and AMD-BOM give the key 'journey-DEL-BOM', one stop and flight type 4. Two journeys
 * between the same ends get the same key, so tests that need both must set journeyKey.
 */
export function journeyOf(segments: readonly [Segment, ...Segment[]], fields: Partial<Journey> = {}): Journey {
  const { origin, departure } = segments[0].designator;
  const { destination, arrival } = (segments.at(-1) ?? segments[0]).designator;
  return {
    journeyKey: `journey-${origin}-${destination}`,
    designator: { origin, destination, departure, arrival },
    stops: segments.length - 1,
    flightType: segments.length > 1 ? 4 : 1,
    segments,
    ...fields,
  };
}

export const paymentOf = (code: string, amount: number): BookingPayment => ({
  code,
  amounts: { amount, currencyCode: 'INR', collected: amount, collectedCurrencyCode: 'INR' },
  sourcePointOfSale: { organizationCode: 'ZV' },
  createdDate: '2024-03-01T10:00:00',
  modifiedDate: '2024-03-01T10:00:00',
  status: 1,
  authorizationStatus: 1,
  details: {},
});

/**
 * Passengers come as a list and are keyed later, and a breakdown may be given in part.
 */
type BookingFields = Partial<Omit<Booking, 'passengers' | 'breakdown'>> & {
  readonly passengers?: readonly Passenger[];
  readonly breakdown?: Partial<Booking['breakdown']>;
};

/**
 * Rebuilds the segments so that each has an entry for exactly the booking's passengers: missing
 * ones are added empty, and holdings under an unlisted key are dropped. The segments passed in
 * stay unchanged, so fixtures can be shared between bookings. List order matters, since the first
 * passenger becomes the primary one. The breakdown is merged with its defaults, whereas other
 * nested fields, such as flags, replace theirs entirely.
 */
export function bookingOf({ passengers = [passengerOf('anna')], breakdown, journeys = [], ...fields }: BookingFields) {
  const booking: Booking = {
    recordLocator: null,
    currencyCode: 'INR',
    primaryPassengerKey: passengers[0]?.passengerKey ?? '',
    isFareBreakupHidden: false,
    isPromoCodeApplied: false,
    isNewBooking: true,
    info: {
      status: 0,
      paidStatus: 0,
      channelType: 0,
      bookedDate: '2024-03-01T10:00:00',
      createdDate: '2024-03-01T10:00:00',
      modifiedDate: '2024-03-01T10:00:00',
    },
    flags: {
      isInternational: { booking: false, origin: false, destination: false },
      DepartingIndia: {},
      isCheckinable: false,
      isCheckedin: false,
      isBookingModifiable: true,
      isBookingCancellable: true,
      isAddonAllowed: true,
      isEditContact: true,
    },
    typeOfSale: {},
    sales: {
      source: { organizationCode: 'ZV', agentCode: 'WEB' },
      created: { organizationCode: 'ZV' },
    },
    contacts: {},
    breakdown: {
      totalAmount: 0,
      balanceDue: 0,
      authorizedBalanceDue: 0,
      journeyTotals: { totalAmount: 0, totalTax: 0, totalDiscount: 0 },
      journeys: {},
      passengerTotals: {},
      passengers: {},
      ...breakdown,
    },
    payments: [],
    journeys: journeys.map((journey) => ({
      ...journey,
      segments: journey.segments.map((segment) => ({
        ...segment,
        passengerSegment: Object.fromEntries(
          passengers.map(({ passengerKey }) => [
            passengerKey,
            holdingsOf(passengerKey, segment.passengerSegment[passengerKey]),
          ]),
        ),
      })),
    })),
    passengers: Object.fromEntries(passengers.map((passenger) => [passenger.passengerKey, passenger])),
    hold: {},
    locators: { recordLocators: [], numericRecordLocator: '' },
    fareLockPrice: [],
    convenienceFeeCodes: [],
    stationCodeTimeZoneOffsets: { DEL: 330, BOM: 330, AMD: 330, DXB: 240, JFK: -300 },
    stationsFullName: {},
    changeHistories: {},
    onScreenInfos: {},
    comments: [],
    ...fields,
  };
  return booking;
}
