/** Add-ons: what the backend offers for a booking, and what a traveller has chosen or the booking already holds. */
import type { BookedSeat, PassengerFee, SegmentSsr, ServiceCharge } from './booking';
import type { ByKey } from './byKey';
import type { TravelInsuranceMeta, WheelChairReason } from './config';
import type { CountryInfo } from './country';
import type { SeatUnit } from './seatMap';

/** The kinds of add-ons, by the app's own names. */
export type AddonType =
  | 'bar'
  | 'meals'
  | 'baggage'
  | 'carrymoreonboard'
  | 'additionalBaggage'
  | 'assurance'
  | 'tarlamaxSeats'
  | 'priorityCheckIn'
  | 'prevo'
  | 'seatMealCombo'
  | 'tarlaPlus'
  | 'unaccompaniedMinor'
  | 'excessCabinBaggage'
  | 'checkInBaggage'
  | 'webCheckInJourneySsrs'
  | 'webCheckInSegmentSsrs'
  | 'unknownSsrCodes'
  | 'autoCheckIn'
  | 'zeroCancellation'
  | 'blueRibbonBag'
  | 'emptyAdjucentSeats'
  | 'coronaTest'
  | 'wheelChair'
  | 'tarlaCredit'
  | 'VisualyImpaired'
  | 'VisualyImpairedEscorted'
  | 'VisualyImpairedUnescorted'
  | 'SpeechImpaired'
  | 'HearingImpaired'
  | 'insuranceAddon';

/** One passenger on one segment. */
export interface Place {
  readonly journeyKey: string;
  readonly segmentKey: string;
  readonly passengerKey: string;
}

/** A table's levels may be missing where nothing is chosen. */
export type ByPlace<T> = ByKey<ByKey<ByKey<T>>>;

/** By journey, segment and passenger; an empty entry means that no seat is chosen. */
export type SelectedSeatTable = ByPlace<SelectedSeat>;

/** A seat that the booking holds, or a unit picked on the seat map. */
export interface SelectedSeat extends Partial<BookedSeat>, Partial<ServiceCharge>, Partial<PassengerFee> {
  readonly code?: string | null;
  /** Contains "tarlaMax" on a TarlaMax seat of the seat map. */
  readonly seatType?: readonly string[];
  readonly properties?: SeatUnit['properties'];
  /** The net amount to charge. */
  readonly finalAmountOfAddon?: number;
}

/** The add-ons of one passenger on one segment, by SSR type key. */
export type SsrsByType = ByKey<readonly SelectedSsr[]>;

/** By journey, segment and passenger. */
export type SelectedSsrTable = ByPlace<SsrsByType>;

/** By journey, segment, leg and passenger. */
export type LegSsrTable = ByPlace<ByKey<SsrsByType>>;

export interface SelectedSsr
  extends Partial<Omit<PassengerFee, 'serviceCharges' | keyof SegmentSsr>>,
    Partial<Omit<SegmentSsr, 'ssrCode' | 'count'>> {
  readonly ssrCode: string;
  /** The first one is the offered price; 0 means free. */
  readonly serviceCharges: readonly (Partial<ServiceCharge> & { readonly amount: number })[];
  /** The net amount of one unit. */
  readonly finalAmountOfAddon: number;
  readonly count: number;
  readonly name?: string;
  readonly price?: number;
  /** On a wheelchair, with the codes of the reason's category and sub-category. */
  readonly reason?: WheelChairReason;
  readonly category?: string;
  readonly subCategory?: string;
  readonly comments?: string;
  /** Where the passenger can be reached about the wheelchair. */
  readonly number?: string;
  readonly selectedCountryDetails?: CountryInfo;
}

/** An add-on, and who had it where. */
export interface ReplacedAddon extends Place {
  readonly type: AddonType;
  readonly ssr: SelectedSsr;
}

/** What the booking held at its last commit. */
export interface Committed {
  readonly addons: readonly ReplacedAddon[];
  /** The fee for a seat may outlive it: then `unitKey` is null. Notes of earlier versions have none, whatever was held. */
  readonly seats: readonly (Place & { readonly price: number; readonly unitKey?: string | null })[];
}

/** Empty seats blocked beside a passenger. */
export interface EmptyAdjacentSeatEntry {
  readonly seats: readonly string[];
  readonly TXNID: string | null;
  /** The locator of the hold booking that blocks the seats. */
  readonly PseudoPNR: string | null;
  readonly totalAmount: number;
  /** Giving them up then brings no money back. */
  readonly isPaid?: boolean;
  /** On seats chosen since the booking was read: for whom they are held. */
  readonly paxInfo?: {
    readonly PaxFirstName: string;
    readonly PaxLastName: string;
    readonly PaxTitle: string;
    readonly PaxType: string;
  };
}

/** By journey and passenger. */
export type AdjacentSeatTable = ByKey<ByKey<EmptyAdjacentSeatEntry>>;

/** The passengers who hold a bundle, by segment. */
export type BundlePaxMap = ByKey<readonly string[]>;

/** The keys of the seats that the TarlaMax bundle covers, by segment. */
export type TarlaMaxSeats = ByKey<readonly string[]>;

export interface SsrOffer {
  readonly ssrCode: string;
  readonly name: string;
  readonly available: number;
  readonly limitPerPassenger: number;
  /** Set on a meal whose stock is counted; only such a meal can be booked. */
  readonly inventoryControlled?: boolean;
  readonly passengersAvailability: ByKey<{ readonly price: number; readonly ssrKey: string }>;
}

export interface SsrOffers {
  readonly ssrs: readonly SsrOffer[];
}

export interface MealOffers extends SsrOffers {
  readonly legs?: ByKey<SsrOffers & { readonly origin: string; readonly destination: string }>;
}

type JourneyOffers =
  | 'baggage'
  | 'additionalBaggage'
  | 'carryonBoard'
  | 'checkInBaggage'
  | 'excessCabinBaggage'
  | 'prevo'
  | 'assurance'
  | 'blueRibbonBag'
  | 'autoCheckIn'
  | 'coronaTest'
  | 'zeroCancellation'
  | 'tarlaCredit'
  | 'webCheckInJourneySsrs'
  | 'healthCheckOkJourneySsrs'
  | 'journey';

/** The help that a passenger can ask for. */
export type AssistanceOffers =
  | 'visuallyImpaired'
  | 'visuallyImpairedEscorted'
  | 'visuallyImpairedUnEscorted'
  | 'hearingImpaired'
  | 'speechImpaired'
  | 'wheelChair';

type SegmentOffers = 'seatMealCombo' | 'tarlaPlus' | 'bar';

/** What may be bought for a booking: by journey, or by segment for bundles, drinks and meals. */
export interface AvailableSsrTable
  extends Partial<Readonly<Record<JourneyOffers | AssistanceOffers | SegmentOffers, ByKey<SsrOffers>>>> {
  readonly meals?: ByKey<MealOffers>;
  readonly tarlaMaxSSRs?: Partial<Readonly<Record<'seats' | 'meals' | 'priorityCheckIn', ByKey<SsrOffers>>>>;
}

export interface InsuranceState {
  readonly isAlreadyOpted: boolean;
  readonly isLocallyOpted: boolean;
  /** The domestic price for one passenger. */
  readonly fee: number;
  readonly currencyCode: string;
  readonly opt: boolean;
  readonly addedFee: number;
  /** 1 adds the insurance, 2 declines it, 0 while nothing is chosen. */
  readonly activeOptionId: number;
  readonly totalPax: number;
  readonly eligiblePax: number;
  readonly eligiblePaxKeys: readonly string[];
  readonly isInfantLessThanEligibleAge?: boolean;
  readonly isPassengerAgeIsGreaterThanEligibleAge?: boolean;
  readonly insurancePriceInternational?: NonNullable<TravelInsuranceMeta['international']>['insurancePrice'];
  readonly eligiblePaxBelow_60?: number;
  readonly eligiblePaxBelow_70?: number;
  readonly noOfExtraDays?: number;
  readonly diffInDays?: number;
}

/** How old a traveller is at the first departure; an infant has the key of the adult it travels with. */
export interface TravellerAge {
  readonly paxKey: string;
  /** "INF" for an infant. */
  readonly passengerTypeCode: string;
  /** Whole years; 0 without a birth date. */
  readonly age: number;
  /** Given for infants. */
  readonly ageInDays?: number;
}

/** A traveller as the insurance knows them. */
export interface TravellerDobEntry extends TravellerAge {
  readonly first: string;
  readonly last: string;
  readonly title: string;
  /** Null until it is entered. */
  readonly dob: string | null;
  /** Always null, for infants have entries of their own. */
  readonly infant?: null;
  readonly gender?: string;
}
