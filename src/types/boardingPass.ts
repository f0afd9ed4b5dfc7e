import type { Designator, FlightIdentifier, PersonName } from './booking';
import type { CheckinRequest } from './checkin';

/** A passenger's pass for one flight, as the backend sends it. An infant has one of its own, under its adult's key. */
export interface BoardingPass {
  /** What the code says that is read at the gate. */
  readonly qrCodeData: string;
  readonly passengerKey: string;
  readonly passenger: { readonly name: PersonName; readonly dateOfBirth: string | null };
  /** The passenger's tier in the loyalty club. */
  readonly clientTier?: string | null;
  /** Checked baggage in kilograms. */
  readonly baggageAllowances?: number;
  /** The flight alone. */
  readonly segments: readonly BoardingPassSegment[];
}

export interface BoardingPassSegment {
  readonly designator: Designator;
  readonly identifier: FlightIdentifier;
  readonly international: boolean;
  readonly hasInfant: boolean;
  readonly departureGate: string | null;
  /** When boarding begins. */
  readonly boardingTime: string;
  /** The passenger's membership in the loyalty club. */
  readonly program?: { readonly number: string };
  readonly legs: readonly {
    readonly seat?: { readonly designator: string };
    readonly ssrs: readonly { readonly ssrCode: string }[];
    readonly boarding: {
      readonly boardingSequence?: string;
      readonly boardingZone?: string;
      /** The terminal, where it is another one than the booking tells. */
      readonly externalBoardingZone?: string | null;
    };
  }[];
}

export interface JourneyPasses {
  readonly recordLocator: string;
  readonly boardingPasses: readonly BoardingPass[];
}

export interface BoardingPassRequest {
  readonly passengerKeys: readonly string[];
  readonly journeyKey: string;
  readonly segmentKeys: readonly string[];
  readonly skipLogToHistory: false;
  /** Gets the passes too. */
  readonly emailAddress: string | null;
  readonly recordLocator: string | null;
  readonly isSodOrEltBooking: boolean;
}

/** Asks for passes as PDFs, or by e-mail. */
export interface PassDocumentsRequest
  extends Pick<CheckinRequest, 'recordLocator' | 'segmentKeyList' | 'PassengerNumberList'> {
  readonly emailAddress?: string;
  readonly type: 2;
  readonly format: 1;
}
