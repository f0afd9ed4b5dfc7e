/**
 * The booking as the backend returns it. Amounts are plain numbers in the booking's currency. Date-times are local to
 * their station ("2024-01-05T06:30:00", no zone) unless the name ends in `Utc`. Maps keep the backend's key order.
 */
import type { ByKey } from './byKey';
import type { CountryInfo } from './country';

export interface Booking {
  /** Null until the booking is committed. */
  readonly recordLocator: string | null;
  readonly currencyCode: string;
  readonly primaryPassengerKey: string;
  readonly isFareBreakupHidden: boolean;
  readonly isPromoCodeApplied: boolean;
  readonly isNewBooking: boolean;
  readonly info: BookingInfo;
  readonly flags: BookingFlags;
  readonly typeOfSale: { readonly promotionCode?: string | null };
  readonly sales: {
    readonly source: { readonly organizationCode: string; readonly agentCode: string };
    readonly created: { readonly organizationCode: string };
  };
  readonly contacts: { readonly P?: PrimaryContact; readonly G?: GstContact };
  readonly breakdown: BookingBreakdown;
  readonly payments: readonly BookingPayment[];
  readonly journeys: readonly Journey[];
  readonly passengers: ByKey<Passenger>;
  readonly hold: { readonly expiration?: string | null };
  readonly locators: {
    readonly recordLocators: readonly { readonly recordCode: string }[];
    readonly numericRecordLocator: string;
  };
  readonly fareLockPrice: readonly FareLockOffer[];
  readonly convenienceFeeCodes: readonly string[];
  /** Minutes east of UTC. */
  readonly stationCodeTimeZoneOffsets: ByKey<number>;
  readonly stationsFullName: ByKey<string>;
  /** By the station that a leg departs from; a leg whose schedule never changed has no entry. */
  readonly changeHistories: ByKey<ScheduleChange>;
  readonly onScreenInfos: { readonly notAmendableBooking?: string };
  readonly comments: readonly BookingComment[];
  /** Where a link to the booking leads on. */
  readonly redirectTo?: string;
}

export interface BookingInfo {
  /** A value of `bookingInfoStatus`. */
  readonly status: number;
  /** Above 0 once the booking is paid. */
  readonly paidStatus: number;
  /** 3 marks a channel whose bookings may hold journeys of other carriers. */
  readonly channelType: number;
  readonly bookedDate: string;
  readonly createdDate: string;
  /** The last commit. Fees created later belong to the change in progress. */
  readonly modifiedDate: string;
}

export interface BookingFlags {
  readonly isInternational: {
    readonly booking: boolean;
    /** The first journey starts outside India. */
    readonly origin: boolean;
    /** The first journey ends outside India. */
    readonly destination: boolean;
  };
  readonly DepartingIndia: ByKey<{ readonly origin: boolean }>;
  readonly isCheckinable: boolean;
  readonly isCheckedin: boolean;
  readonly isBookingModifiable: boolean;
  readonly isBookingCancellable: boolean;
  readonly isAddonAllowed: boolean;
  readonly isEditContact: boolean;
}

export interface PersonName {
  readonly title: string;
  readonly first: string;
  readonly middle?: string | null;
  readonly last: string;
  readonly suffix?: string | null;
}

/** What a change to a journey costs. */
export interface JourneyFee {
  readonly journeykey: string;
  readonly data: { readonly amount: number };
}

export interface PrimaryContact {
  readonly name: PersonName;
  readonly emailAddress: string;
  /** The first one is the contact's mobile. */
  readonly phoneNumbers: readonly ContactPhone[];
  readonly address: ContactAddress;
  readonly cultureCode?: string;
  readonly customerNumber?: string | null;
}

export interface ContactPhone {
  readonly type?: string | number;
  readonly number: string;
  /** Without a plus sign. */
  readonly countryCode: string;
  readonly mobileNumberWithoutCC: string;
  readonly countryDetails?: CountryInfo;
}

export interface ContactAddress {
  readonly city?: string;
  readonly countryCode: string;
  readonly lineOne?: string;
  readonly lineTwo?: string;
  readonly provinceState?: string;
  readonly postalCode?: string;
}

export interface GstContact {
  /** The GST number. */
  readonly customerNumber: string;
  readonly companyName: string;
  readonly emailAddress: string;
}

export interface BookingBreakdown {
  readonly totalAmount: number;
  /** Negative when money is owed back. */
  readonly balanceDue: number;
  /** What is due after authorised payments; equals `totalAmount` while nothing is paid. */
  readonly authorizedBalanceDue: number;
  /** `totalAmount` is without taxes. */
  readonly journeyTotals: { readonly totalAmount: number; readonly totalTax: number; readonly totalDiscount: number };
  /** For one passenger, without infants. */
  readonly journeys: ByKey<{ readonly totalAmount: number; readonly totalTax: number }>;
  readonly passengerTotals: PassengerCharges;
  readonly passengers: ByKey<PassengerCharges>;
}

export interface PassengerCharges {
  /** A charge's `detail` is the segment's market with a hyphen ("DEL-BOM"). */
  readonly seats?: ChargeTotals;
  readonly services?: ChargeTotals;
  readonly specialServices?: ChargeTotals;
  readonly infant?: ChargeTotals | null;
}

export interface ChargeTotals {
  /** Without taxes. */
  readonly total: number;
  readonly taxes: number;
  readonly charges: readonly ServiceCharge[];
}

export interface ServiceCharge {
  /** Positive whatever the type; the type gives the sign. */
  readonly amount: number;
  /** Null on a fare price and on a discount without a code of its own. */
  readonly code: string | null;
  /** A value of `PASSENGER_FARE_SERVICE_CHARGE_TPYE`. */
  readonly type: number;
  readonly currencyCode: string;
  readonly detail: string;
}

export interface BookingPayment {
  /** One of `ALTERNATIVE_PAYMENT_METHODS`; any other code is money from the payment gateway. */
  readonly code: string;
  readonly amounts: {
    readonly amount: number;
    readonly currencyCode: string;
    readonly collected: number;
    readonly collectedCurrencyCode: string;
  };
  readonly sourcePointOfSale: { readonly organizationCode: string };
  readonly createdDate: string;
  readonly modifiedDate: string;
  readonly status: number;
  readonly authorizationStatus: number;
  readonly details: { readonly accountNumber?: string | number };
}

export interface Designator {
  readonly origin: string;
  readonly destination: string;
  readonly departure: string;
  readonly arrival: string;
}

export interface Journey {
  readonly journeyKey: string;
  readonly designator: Designator;
  readonly stops: number;
  /** 1 direct, 2 a through flight with a stop, 4 a connection. */
  readonly flightType: number;
  readonly segments: readonly Segment[];
}

export interface Segment {
  readonly segmentKey: string;
  readonly designator: Designator;
  readonly identifier: FlightIdentifier;
  /** Blank-separated: the flight date comes first, the market without a hyphen last ("20240105 ZV 123 DELBOM"). */
  readonly flightReference: string;
  readonly international: boolean;
  /** Set on the segments that the change in progress adds. */
  readonly isConfirming: boolean;
  readonly isStandby: boolean;
  /** Whether web check-in is open. The backend decides, by its hours. */
  readonly isCheckinable: boolean;
  /** Why it is closed, in words for travellers. */
  readonly checkinableReason?: string;
  /** 1 and 2 mean that the flight was rescheduled. */
  readonly changeReasonCode?: number;
  /** The first fare gives the journey's product class and class of service. */
  readonly fares: readonly Fare[];
  readonly legs: readonly Leg[];
  /** Has an entry for every passenger of the booking. */
  readonly passengerSegment: ByKey<PassengerSegment>;
}

export interface FlightIdentifier {
  readonly carrierCode: string;
  /** The flight number. */
  readonly identifier: string;
}

export interface Leg {
  readonly legKey: string;
  readonly designator: Designator;
  readonly flightReference: string;
  readonly legInfo: LegInfo;
  readonly terminalInfo?: { readonly departureTerminal?: string; readonly arrivalTerminal?: string };
  readonly ssrs?: readonly { readonly ssrNestCode: string; readonly available: number }[];
  readonly operationsInfo?: {
    /** "Cancelled" for a cancelled flight. */
    readonly operationalstatus?: string;
    readonly departureTimes?: { readonly estimated?: string | null };
    readonly estimatedArrivalTime?: string | null;
  };
  readonly legDetails?: {
    readonly operationDetails: {
      readonly identifier?: { readonly carrierCode: string };
      readonly tripOperationTimes?: TripOperationTimes;
    };
  };
}

export interface LegInfo {
  /** 2 when the leg is cancelled. */
  readonly status: number;
  readonly capacity: number;
  /** With the suffix it names the aircraft, see `equipmentData`. */
  readonly equipmentType: string;
  readonly equipmentTypeSuffix: string | null;
  /** The partner who flies the leg, followed by the operating flight in parentheses. */
  readonly operatedByText?: string | null;
  readonly departureTerminal?: string;
  readonly arrivalTerminal?: string;
  readonly departureTimeUtc: string;
  readonly arrivalTimeUtc: string;
}

export interface TripOperationTimes {
  readonly departureTimes?: { readonly estimated?: string | null };
  readonly offBlockTime?: string | null;
  readonly onBlockTimes?: { readonly actual?: string | null };
  readonly touchDownTimes?: { readonly estimated?: string | null };
  readonly scheduledArrivalTime?: string | null;
}

export interface Fare {
  readonly fareAvailabilityKey: string;
  readonly productClass: string;
  readonly classOfService: string;
  readonly isGoverning: boolean;
  readonly passengerFares: readonly PassengerFare[];
}

export interface PassengerFare {
  readonly passengerType: PassengerTypeCode;
  /** For one passenger of the type. */
  readonly fareAmount: number;
  readonly revenueFare: number;
  readonly serviceCharges: readonly ServiceCharge[];
}

/** Adult, child, senior citizen. Infants travel on an adult's record. */
export type PassengerTypeCode = 'ADT' | 'CHD' | 'SNCT';

export interface PassengerSegment {
  readonly passengerKey: string;
  /** 0 not checked in, 1 checked in with a boarding pass, above 1 checked in. */
  readonly liftStatus: number;
  readonly hasInfant: boolean;
  /** The assigned seat alone, or empty. */
  readonly seats: readonly BookedSeat[];
  readonly ssrs: readonly SegmentSsr[];
}

export interface BookedSeat {
  readonly unitKey: string;
  /** Row and letter, "12A". */
  readonly unitDesignator: string;
  readonly seatInformation: {
    /** "TRUE" marks a seat with extra legroom or at an emergency exit. */
    readonly propertyList: { readonly LEGROOM?: string; readonly EXITROW?: string };
  };
  /** Set while the change in progress adds the seat. */
  readonly isaddedInState?: boolean;
}

export interface SegmentSsr {
  readonly ssrCode: string;
  readonly ssrKey: string;
  /** Pairs the SSR with the fee of the same number. */
  readonly ssrNumber: number;
  /** The code of that fee where it is not the SSR's own; null on what is free of charge. */
  readonly feeCode?: string | null;
  /** On a wheelchair the reason for it. */
  readonly note: string | null;
  readonly market: { readonly origin: string; readonly destination: string };
  readonly count: number;
  readonly isConfirmed?: boolean;
  /** Set when the SSR was carried over into a rebooked journey. */
  readonly isAddedInStateRebook?: boolean;
}

export interface Passenger {
  readonly passengerKey: string;
  readonly passengerTypeCode: PassengerTypeCode;
  /** Null until the traveller's details are entered. */
  readonly name: PersonName | null;
  readonly info: PersonInfo;
  readonly fees: readonly PassengerFee[];
  readonly travelDocuments: readonly TravelDocument[];
  readonly addresses: readonly PassengerAddress[];
  readonly infant: Infant | null;
}

export interface PersonInfo {
  readonly dateOfBirth: string | null;
  /** 1 male, 2 female. */
  readonly gender: number | null;
  readonly nationality: string | null;
}

export interface Infant extends PersonInfo {
  readonly name: PersonName | null;
  readonly travelDocuments: readonly TravelDocument[] | null;
  /** The infant's fare and its taxes. */
  readonly fees: readonly PassengerFee[];
}

export interface PassengerFee {
  readonly passengerFeeKey: string;
  readonly code: string | null;
  readonly ssrCode: string | null;
  readonly ssrNumber: number;
  /** Of the segment or leg; null on a fee for the whole booking. */
  readonly flightReference: string | null;
  /**
   * "EXSF": "locator$transaction$12B, 12C$DELBOM". "ZXSF" and "ZISF": "DEL-BOM". "CRSF": "DEL".
   */
  readonly note: string | null;
  readonly createdDate: string;
  readonly override: boolean;
  readonly isConfirmed: boolean;
  /** The first one is the fee itself. */
  readonly serviceCharges: readonly ServiceCharge[];
}

export interface TravelDocument {
  readonly passengerTravelDocumentKey: string;
  /** "P" passport, "OAFF" the loyalty club's membership number, others for special fares. */
  readonly documentTypeCode: string;
  readonly number: string;
  readonly issuedDate?: string | null;
  readonly expirationDate?: string | null;
  readonly issuedByCode?: string | null;
  readonly nationality?: string | null;
  readonly birthCountry?: string | null;
  readonly dateOfBirth?: string | null;
  readonly gender?: number | null;
  readonly name?: PersonName | null;
  readonly organizationName?: string | null;
  readonly nameOnCertificate?: string | null;
}

/** Where the passenger stays at the end of a journey. */
export interface PassengerAddress {
  readonly journeyKey: string;
  readonly countryDetails?: CountryInfo;
  readonly mobileNumberWithoutCC?: string;
  readonly emailAddress?: string;
  readonly lineOne?: string;
  readonly lineTwo?: string;
  readonly lineThree?: string;
  readonly postalCode?: string;
}

export interface FareLockOffer {
  /** "HOSF" holds the fare with names, "HWSF" without. */
  readonly ssrCode: string;
  readonly price: number;
  readonly available: boolean;
}

export interface ScheduleChange {
  readonly oldSTD: string;
  readonly oldSTA: string;
}

export interface BookingComment {
  readonly type: number;
  readonly text: string;
}
