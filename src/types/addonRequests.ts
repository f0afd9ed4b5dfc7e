/** What the app sends to bring a booking in line with the chosen add-ons. */
import type { TravellerDobEntry } from './addons';
import type { Booking } from './booking';
import type { ByKey } from './byKey';

export interface SsrOrder {
  /** Of the offer, or of the booked add-on; it names the passenger and the flight too. */
  readonly ssrKey: string;
  readonly ssrCode: string;
  readonly passengerKey?: string;
  /** On a wheelchair its reason and remarks, on blocked seats their hold: "X12345$87654321". */
  readonly note?: string;
}

/** TarlaCredit is priced by the app. */
export interface CreditOrder extends SsrOrder {
  readonly passengerKeys: readonly string[];
  readonly price: number;
  readonly origin: string;
  readonly departure: string;
  readonly collectedCurrencyCode: string;
  readonly isInternationalBooking: boolean;
}

export interface InsuranceOrder {
  readonly ssrCode: 'INSR';
  readonly travellersDobList: readonly TravellerDobEntry[];
  readonly passengerKeys: readonly string[];
  readonly origin: string;
  readonly collectedCurrencyCode: string;
  readonly isInternationalBooking: boolean;
}

/** Adds everything at once. */
export interface AddSsrsRequest {
  readonly keys: readonly (SsrOrder | CreditOrder | InsuranceOrder)[];
  /** The record locator, null before the booking is committed. */
  readonly pnr: string | null;
}

export interface DeleteSsrRequest extends Pick<SsrOrder, 'ssrKey' | 'ssrCode'> {
  readonly pnr?: string | null;
}

/** What an empty seat beside the passenger would cost. */
export interface EmptySeatFareRequest {
  readonly DepatureStation: string;
  readonly ArrivalStation: string;
  /** "5MAR2025" */
  readonly DepatureDate: string;
  readonly Flightnumber: string;
  readonly CurrencyCode: string;
  readonly PaxContactno: string;
  readonly EmailAddress: string;
  readonly ProductClass: string;
  readonly ExistingBaseFare: number;
  readonly PaxCount: number;
}

export interface EmptySeatFare {
  readonly TXNID: string;
  /** For one seat. */
  readonly TotalDiscountedFare: number;
}

/** Blocks the seats of one passenger under the number of a fare. */
export interface SeatHoldOrder {
  readonly TXNID: string;
  readonly PaxFirstName: string;
  readonly PaxLastName: string;
  readonly PaxTitle: string;
  readonly PaxType: string;
  readonly SeatNo: readonly string[];
}

export interface AdjacentSeatHold {
  /** 1 when the seats are held. */
  readonly Status: number;
  readonly PseudoPNR: string;
  readonly TXNID: string;
  readonly PaxFname: string;
  readonly PaxLname: string;
  /** "DELBOM" */
  readonly Journey: string;
}

type HoldKeys = Pick<AdjacentSeatHold, 'TXNID' | 'PseudoPNR'>;
type Travellers = Pick<Booking, 'passengers' | 'info'>;

export interface CancelHoldRequest extends Travellers {
  readonly CancelPsuedoPNR: readonly HoldKeys[];
}

/** Charges for the blocked seats, by journey and passenger. */
export interface AdjacentSeatFeeRequest {
  readonly passangerKeys: ByKey<ByKey<{ readonly seats: readonly string[]; readonly TXNID: string | null }>>;
  readonly origin: string;
  readonly collectedCurrencyCode: string;
  readonly VirtualPNR: readonly AdjacentSeatHold[];
}

export interface DeleteAdjacentSeatsRequest extends Travellers {
  readonly paxKeys: readonly { readonly passengerKey: string; readonly route: string }[];
}

export interface PendingPaymentsRequest {
  readonly removeTL: boolean;
  readonly removeGC: boolean;
  /** The account numbers of vouchers. */
  readonly removeVoucher: false | readonly string[];
  readonly gcKeyData: string;
}
