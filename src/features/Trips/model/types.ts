import type { CancellationVoucher } from '#/api/tripChanges';
import type { Booking, JourneyFee } from '#/types/booking';
import type { BookingLookup } from '#/types/bookingLookup';
import type { BookingChange, ClaimPnrPassenger, ClaimResult } from '#/types/club';
import type { ExchangeRate } from '#/types/exchangeRate';
import type { Maybe } from '#/types/maybe';
import type { UserBookingSummary } from '#/types/userBooking';
import type { Refund } from './rules/refund';

export interface TripsState {
  readonly loading: {
    readonly userBookings: boolean;
    /** From the start until the first answer, and while a further one is awaited. */
    readonly bookingByPNR: boolean;
    /** A booking is being looked up for the form. */
    readonly guestBookingByPNR: boolean;
    readonly itinerary: boolean;
    readonly addPnr: boolean;
    /** The infants are being added and removed. */
    readonly infants: boolean;
    readonly splitBooking: boolean;
    readonly checkout: boolean;
    readonly cancelBooking: boolean;
    readonly primaryContact: boolean;
  };
  readonly error: { readonly bookingByPNR: boolean; readonly userBookings: boolean };
  readonly userBookings: readonly UserBookingSummary[];
  /** The trip that is open, in the backend's session too. */
  readonly bookingByPNR: Maybe<Booking>;
  /** The key that it was opened by. */
  readonly recordKey?: string;
  /** From rupees to the trip's currency. */
  readonly currencyConversionData: ExchangeRate;
  /** Of the booking whose points are being claimed. */
  readonly addPnrPassengerList: readonly (ClaimPnrPassenger | ClaimResult)[];
  /** What became of the claim. */
  readonly addPnrStatus: { readonly codeArr?: readonly ClaimResult[] };
  /** What it costs to cancel or to move each flight; missing until that is known. */
  readonly cancelFee?: readonly JourneyFee[];
  readonly modifyFee?: readonly JourneyFee[];
  /** The traveller is asked whether it should pay for the cancellation. */
  readonly cancellationVoucherToBeUsed?: CancellationVoucher;
  readonly showCancelConfirmation?: CancelConfirmation;
  /** Travellers prove once who they are. */
  readonly acceptedCodes: readonly AcceptedCode[];
  readonly pnrCredit: Maybe<PnrCredit>;
}

/** Who has left the trip for a booking of their own. */
export interface SplitResult {
  readonly passengers: Booking['passengers'];
  /** Finds their new booking. Missing where only the trip tells that it was split: the answer got lost. */
  readonly newTrip?: BookingLookup;
}

export interface CancelOrder {
  readonly booking: Booking;
  readonly journeyKey: string;
  /** As the traveller has seen it. */
  readonly refund: Refund;
}

export interface CancelConfirmation {
  readonly tripAddress: string;
  /** Credited, it goes to the booking's credit shell. The charges may leave none. */
  readonly refund: 'paidBack' | 'credited' | 'none';
}

/** A one-time code opens one booking to one kind of change. */
export interface AcceptedCode {
  readonly recordLocator: string | null;
  readonly purpose: BookingChange;
  /** For the booking, once it is changed: where the code went. */
  readonly comment: string;
}

/** An infant as typed, to be taken along on a booked trip. */
export interface NewInfant {
  readonly title: string;
  readonly first: string;
  readonly last: string;
  /** "2024-03-05" */
  readonly dateOfBirth: string;
  /** The grown-up on whose lap the infant flies. */
  readonly assignedTo: string;
}

export interface InfantChanges {
  readonly added: readonly NewInfant[];
  /** The grown-ups whose infants stay at home. */
  readonly removed: readonly string[];
}

/** What is left of a cancelled booking, to be spent on another one. */
export interface PnrCredit {
  /** 1 for a booking that is cancelled as a whole, 2 for one of whose flights some are left. */
  readonly variant: 1 | 2;
  readonly amount: number;
  readonly currencyCode: string;
}
