import type { CountryInfo } from './country';
import type { Maybe } from './maybe';

/** What check-in hands over to the add-ons and the payment page. */
export interface CheckinParams {
  readonly isCheckinFlow: boolean;
  readonly location: string;
  readonly checkinJourneyKey: string;
  readonly checkinSegmentKey: string;
  /** Separated by commas. */
  readonly checkinPassengerKeys: string;
  /** JSON text of a list of `CheckinSelection`. */
  readonly checkinJourneys: string;
}

/** How the traveller came to the payment, and where to go on to. */
export interface PaymentFlow {
  /** What check-in handed over; empty in every other flow. */
  readonly checkin: Maybe<CheckinParams>;
  readonly redirect: { readonly url: string; readonly state: Readonly<Record<string, boolean>> };
}

/** What the page before the payment tells of itself. */
export interface PaymentOrigin {
  readonly tripDetailsFlow?: boolean;
  /** Where the back arrow leads. */
  readonly backUrl?: string;
}

/** Names what an order pays for, among all that is ever sold for a booking. */
export interface SoldSale {
  /** Null for a new booking. */
  readonly recordLocator: string | null;
  /** Either opens the booking again, together with its record locator. */
  readonly lastName?: string;
  readonly email?: string;
  readonly createdDate: string;
  readonly modifiedDate: string;
  readonly journeyKeys: readonly string[];
}

/** What a page remembers of the booking that it shows: enough to open it again, or to say that it is gone. */
export interface ShownBooking extends SoldSale {
  /** Other flights were chosen for a booked trip, and not booked yet. */
  readonly isChanging: boolean;
  /** A booked trip holds something that isn't booked yet, be it a name that was corrected for nothing. */
  readonly isUnbooked?: boolean;
  /** A press has just booked it, be it for nothing: only that leads to the confirmation. */
  readonly isConfirmed?: boolean;
  /** When each thing that costs something was chosen, since the last commit. */
  readonly choices: readonly string[];
  /** Where its traveller begins anew: the results for the same flights, or the page of the booked trip. */
  readonly wayOn: string;
}

/** The payment order in progress. */
export interface StoredPaymentOrder {
  readonly orderId: string;
  readonly paymentMethodCode: string;
  readonly clientAuthToken?: string;
  readonly os?: string;
  /** What it pays for. */
  readonly sale: SoldSale;
  /** What the page showed when Pay was pressed. */
  readonly shown?: ShownBooking;
  /** What is due by it, without the convenience fee. Unknown while that is being changed. */
  readonly amount?: number;
  /** The convenience fee that the page showed beside it: 0 where none was known. */
  readonly fee?: number;
  /** The flow that led to it, for whoever comes back from the bank. */
  readonly flow?: PaymentFlow;
  /** What the page knew of the one before it. */
  readonly page?: PaymentOrigin;
  /** The gateway may have taken money for it since. */
  readonly isHandedOver?: boolean;
  /** Missing again once whoever went to the bank has come back without paying. */
  readonly handedOverAt?: number;
  /** The gateway's name for the payment. On the web, the way back from the bank tells it. */
  readonly paymentId?: string;
  /** It was charged, but no booking came when it was asked for. */
  readonly lastCommit?: 'refused' | 'unanswered';
  /** Whose it is, to the gateway. */
  readonly customerId?: string;
  /** The member who has made it; missing for a guest. */
  readonly member?: string;
}

/** The contact that the user asked to keep for the next booking. */
export interface RetainedContact {
  readonly emailAddress: string;
  readonly first: string;
  readonly last: string;
  readonly title: string;
  readonly retainDetails: boolean;
  /** The mobile number without its country code. */
  readonly customerNumber: string;
  readonly countryDetails: CountryInfo | '';
}
