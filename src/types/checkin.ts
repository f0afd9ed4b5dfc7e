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
    /** Set on international bookings. */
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
}
