import type {
  BookedSeat,
  Booking,
  BookingComment,
  BookingPayment,
  Fare,
  GstContact,
  Infant,
  Passenger,
  PrimaryContact,
} from '#/types/booking';
import type { JourneyPlan } from './journeys';

/**
 * What the backend keeps of a booking. The app's record, with its totals and flags, is worked out from it for every
 * answer, see `toBooking`. Reservations are never changed in place.
 */
export interface Reservation {
  /** Null until the reservation is committed. */
  readonly recordLocator: string | null;
  readonly status: number;
  readonly currencyCode: string;
  readonly createdDate: string;
  /** The last commit. */
  readonly modifiedDate: string;
  /** How often it has changed since it was booked, with or without a commit. */
  readonly revision?: number;
  readonly journeys: readonly BookedJourney[];
  readonly travellers: readonly Traveller[];
  readonly seats: readonly SoldSeat[];
  /** Nobody else has taken these since. */
  readonly seatsGivenBack?: readonly string[];
  readonly ssrs: readonly SoldSsr[];
  readonly fees: readonly SoldFee[];
  readonly seatHolds?: readonly SeatHold[];
  readonly payments: readonly Payment[];
  /** The agency that sold it; missing on what the airline sold itself. */
  readonly agent?: Booking['sales']['source'];
  readonly contact?: PrimaryContact;
  /** The member whose list has it, where the contact doesn't tell. */
  readonly memberNumber?: string;
  readonly gst?: GstContact;
  /** Pays for the cancellation of one flight. */
  readonly cancellationVoucher?: string;
  /** What the airline says to whoever wants to cancel a flight. */
  readonly changeRefusal?: string;
  /** The special fare that it was searched with. */
  readonly category?: string;
  readonly promotionCode?: string;
  /** Somebody else has paid for the booking, and its travellers don't see the prices. */
  readonly hidesPrices?: boolean;
  /** Where a link to it leads on. */
  readonly redirectTo?: string;
  readonly comments: readonly BookingComment[];
}

export const journeysLeft = ({ journeys }: Reservation) => journeys.filter(({ isCancelled }) => !isCancelled);

export interface Payment extends BookingPayment {
  /** What was taken from a balance, in the balance's own unit. */
  readonly redeemed?: {
    readonly from: string;
    readonly amount: number;
    /** The bank has taken the rest of the price, so this amount isn't given back any more. */
    readonly isCharged?: boolean;
  };
}

export interface BookedJourney extends JourneyPlan {
  readonly fare: Fare;
  readonly isCancelled?: boolean;
  /** The number of the one flight that doesn't leave. */
  readonly cancelledFlight?: string;
  /** Minutes that its flights leave and land after their time, one for each. */
  readonly delays?: readonly number[];
  /** Minutes by which the airline has moved it since it was booked. */
  readonly movedBy?: number;
  /** A change in progress adds the journey. */
  readonly isConfirming?: boolean;
  /** The boarding passes, as `passOf` names them. */
  readonly checkedIn?: readonly string[];
}

/** A passenger without the fees, which follow from what is sold. */
export interface Traveller extends Omit<Passenger, 'fees' | 'infant'> {
  readonly infant?: LapInfant;
}

export type LapInfant = Omit<Infant, 'fees'>;

export interface Sale {
  readonly passengerKey: string;
  /** In the reservation's currency, taxes included. */
  readonly amount: number;
  /** What a promo code has taken off the amount. */
  readonly discount?: number;
  readonly createdDate: string;
}

export interface SoldSeat extends Sale, BookedSeat {
  readonly segmentKey: string;
}

export interface SoldSsr extends Sale {
  readonly ssrCode: string;
  readonly ssrKey: string;
  /** Every segment that it holds for; it is charged once. */
  readonly segmentKeys: readonly string[];
  /** On a meal for one leg. */
  readonly legKey?: string;
  /** The fee's code where it is not the SSR's own. */
  readonly feeCode?: string;
  readonly note?: string;
  /** A Seat + Meal Combo pays for the meal. */
  readonly isComboMeal?: boolean;
}

/** A fee without a service on the flights: insurance, a held fare, a change. */
export interface SoldFee extends Sale {
  readonly code: string;
  readonly note?: string;
}

/** A booking without travellers that keeps the seats beside a passenger empty; named as the app does. */
export interface SeatHold {
  readonly PseudoPNR: string;
  /** The quote that the seats were taken for. */
  readonly TXNID: string;
  /** Row and letter, "12B". */
  readonly seats: readonly string[];
  /** "DELBOM" */
  readonly market: string;
}
