import type { TravelDocument } from './booking';
import type { ByKey } from './byKey';

/** The passengers chosen for check-in on one journey; a list of them is in journey order. */
export interface CheckinSelection {
  readonly journeyKey: string;
  readonly segments: readonly { readonly segmentKey: string; readonly passengers: readonly string[] }[];
}

/** What the airline tells before a check-in. */
export interface CheckinRules {
  /** The health declaration, for trips abroad. */
  readonly covidQuestions: string;
  readonly checkinInfoText: string;
}

/** The passengers who give up their check-in for one flight. */
export interface CheckoutSegment {
  readonly segmentKey: string;
  readonly passengers: readonly { readonly passengerKey: string }[];
}

/** Checks passengers in for one journey. */
export interface CheckinRequest {
  readonly journeyKey: string;
  /** Date and market of each flight, "20240105DELBOM". */
  readonly segmentKeyList: readonly string[];
  readonly passengers: readonly {
    readonly passengerKey: string;
    readonly transitType: 'Default';
    /** Set on international bookings, but not for standby. */
    readonly processApps: boolean;
  }[];
  readonly PassengerNumberList: readonly {
    readonly title: string;
    readonly suffix?: string | null;
    readonly firstName: string;
    readonly middleName?: string | null;
    readonly lastName: string;
  }[];
  readonly seatsRequired: false;
  readonly skipSecurityChecks: false;
  readonly isStandBy: boolean;
  readonly recordLocator: string | null;
  readonly email?: string;
  /** Only for those who fly standby and have nothing to pay: the member who asks, or null. */
  readonly credentials?: { readonly domain: string; readonly existingUserDetails: unknown } | null;
}

/** How a passenger is reached on a journey, and the passport shown on it. */
export interface CheckinContact {
  /** With its plus sign. */
  readonly dial_code: string;
  readonly mobileNumberWithoutCC: string;
  readonly emailAddress: string;
  readonly address: string;
  readonly pincode: string;
  readonly isChildPassenger: boolean;
  /** The address is that of the primary passenger. */
  readonly isAddressSame: boolean;
  readonly travelDocuments: TravelDocument;
  /** Of the infant on the passenger's lap. */
  readonly infantTravelDocuments: TravelDocument | null;
}

export interface CheckinContactsRequest {
  readonly contactDetails: ByKey<CheckinContact>;
  readonly primaryPassengerKey: string;
  readonly journeyKey: string;
  readonly ssrsToAdd: readonly never[];
}
