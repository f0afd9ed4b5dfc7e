import type { TripFlow } from './flow';
import type { HomeDeal } from './home';
import type { PaymentMethod } from './payment';

export type FeatureSwitch =
  | 'disableBusinessClassTextIdentifier'
  | 'disableBaggageLabel'
  | 'disableCreditCard'
  | 'disableDebitCard'
  | 'disableDefaultVisiblityOfBLMBoardingPass'
  | 'disableExcessCabinBaggage'
  | 'disableFlightStatus'
  | 'disableForceUpdate'
  | 'disableForgotPasswordFlow'
  | 'disableGiftCard'
  | 'disableHandBaggageFare'
  | 'disableDomesticInsurance'
  | 'disableInternationalInsurance'
  | 'disableJuspay'
  | 'disableNetBanking'
  | 'disableNewExpModal'
  | 'disableOnBoardingScreenForAndroid'
  | 'disableOnBoardingScreenForIOS'
  | 'disableOnBoardingScreenForPwa'
  | 'disablePaytmWallet'
  | 'disablePrepaymentLoyalty'
  | 'disablePrepaymentVouchers'
  | 'disablePromocode'
  | 'disableSaleLabel'
  | 'disableServerDown'
  | 'disableServerUpgrade'
  | 'disableTarlaMealsMenuLink'
  | 'disableSplashScreen'
  | 'disableTripsRedirectionToOldSite'
  | 'disableWallets'
  | 'disableWebCheckin'
  | 'disableDesktop'
  | 'disableFreeBvgOffer'
  | 'disableSRPCompareFares'
  | 'disableSpecialCategory'
  | 'disableTarlaClubDashboard'
  | 'disableTarlaMaxBenefitLabels'
  | 'disableTarlaMaxSRPModal'
  | 'disableWebCheckout'
  | 'disableTarlaClubAPI';

/** Switches that only the backend's copy holds. */
export type ServerFeatureSwitch =
  | 'disableNameCorrection'
  | 'disableInsurance'
  | 'disableWebCheckinPopup'
  | 'disableInternationalExcessBaggage'
  | 'disablePrepaymentGiftCard'
  | 'disableSeniorCitizenPaxtype'
  | 'disableSeniorCitizenSpecailCat'
  | 'disableModifyCancelOtpLabel'
  | 'disableEmptyAdjacentAPI'
  | 'disableCovidQuestionsOnWebCheckIn'
  | 'disableWebCheckinSingleChildPassenger'
  | 'disableSpinWheelGame'
  | 'disableSpinWheelGameMMB'
  | 'disableZerocancellationDomestic'
  | 'disableZerocancellationINTL'
  | 'disableBlueRibbonDomestic'
  | 'disableBlueRibbonINTL'
  | 'disableCarryMoreOnboadDomestic'
  | 'disableCarryMoreOnboadINTL'
  | 'disableTarlaCreditDomestic'
  | 'disableTarlaCreditINTL';

/** An absent switch counts as false: the feature is on. */
export type FeatureConfig = { readonly [K in FeatureSwitch | ServerFeatureSwitch]?: boolean } & {
  readonly appMaintainence?: { readonly app?: boolean };
};

export interface DatedNotice {
  readonly tillDate: string;
  readonly msg: string;
}

export interface CurrencyOption {
  readonly id: string;
  readonly text: string;
}

export interface SpecialCategoryOption {
  readonly id: string;
  readonly label: string;
  readonly disabledForIntlBooking?: boolean;
}

/** From the first day to the last, both included. */
export interface DateWindow {
  readonly from: string;
  readonly to: string;
}

export interface SystemUpgradeData {
  readonly banner?: string;
  readonly pageContent1?: string;
  readonly pageContent2?: string;
  readonly pageContent3?: string;
  readonly pageContent4?: string;
}

export interface FareLockMeta {
  readonly allowedProductClasses: readonly string[];
  readonly unAllowedClassOfServices: readonly string[];
  readonly supportedCurrency: readonly string[];
  readonly farelockDaysDomestic: number;
  readonly farelockDaysInternational: number;
  readonly termsConditionsUrl?: string;
}

export interface SpecialAssistanceOption {
  readonly label: string;
  readonly ssrCode: string;
  readonly subTypes?: readonly {
    readonly label: string;
    readonly ssrCode: string;
    readonly checkAvailability?: boolean;
  }[];
  readonly reasons?: readonly { readonly label: string }[];
  readonly checkAvailability?: boolean;
}

export interface WheelChairReason {
  readonly id: string;
  readonly name: string;
  readonly category?: readonly { readonly code: string; readonly subCategory?: readonly { readonly code: string }[] }[];
}

/** A service in the fare comparison, with the fare families that may include it. */
export interface ComparedService {
  readonly title: string;
  /** A link where `link` is set. */
  readonly subTitle?: string;
  readonly link?: string;
  /** A further link. */
  readonly linkUrl?: string;
  readonly linkText?: string;
  readonly tick: readonly { readonly fareType: string; readonly show: boolean }[];
}

interface AgePrices {
  readonly below_60: number;
  readonly below_70: number;
}

/** Without its prices, a trip isn't insured. */
export interface TravelInsuranceMeta {
  readonly domestic?: { readonly insurancePrice: number; readonly allowedDays?: number };
  readonly international?: {
    readonly insurancePrice: {
      readonly onwardTrip: AgePrices & { readonly allowedDays?: number };
      readonly roundTrip: AgePrices & {
        readonly slabs: readonly (AgePrices & { readonly validity: number })[];
        readonly extraDayBelow60: number;
        readonly extraDayBelow70: number;
        readonly allowedDays?: number;
      };
    };
  };
}

/** The keys of the add-ons that are left out everywhere, or in one flow. */
export type DisabledAddons = { readonly [K in 'global' | TripFlow]?: readonly string[] };

export interface BaggageLabelTexts {
  readonly baggageLabelModal: { readonly modalHeader: string; readonly modalBody: string; readonly buttonText: string };
  readonly baggageLabelContainer: { readonly containerHeader: string; readonly containerBody: string };
  readonly boardingPassInfoText?: string;
}

/** What a route asks of its travellers. The texts may hold web addresses. */
export interface TravelNotice {
  readonly header?: string;
  /** An empty text lets the two sub-headers show; any other brings the table of agencies. */
  readonly headnotepara1?: string;
  readonly subHeader?: string;
  readonly subHeader1?: string;
  readonly listPoints1?: readonly string[];
  /** A link where `redirectUrl` is set. */
  readonly subHeader2?: string;
  readonly redirectUrl?: string;
  /** This list and the two lines below it show in wide windows alone; the lines are a link where `redirectUrl` is set. */
  readonly listPoints4?: readonly string[];
  readonly innerlistPoints?: string;
  readonly innerlistPoints1?: string;
  readonly listPoints?: readonly string[];
  readonly subHeader3?: string;
  readonly listPoints2?: readonly string[];
  readonly subHeader4?: string;
  readonly listPoints3?: readonly string[];
  readonly footerNote1?: string;
  readonly footerNote?: string;
  readonly footerNote2?: string;
  readonly footerNote3?: string;
}

/** Excess baggage on international connections. */
export interface SlabNotice {
  readonly header?: string;
  readonly subHeader?: string;
  readonly listPoints?: readonly string[];
  readonly sublist?: readonly { readonly weight: string; readonly price: string }[];
}

/** What the built-in copy and the backend's copy both hold. */
export interface BuiltInMetaInfo {
  readonly assetsBaseUrl: string;
  readonly autoCheckIn: {
    readonly msg: string;
    readonly msgBefore12Hours: string;
    readonly timeIntervalForMessageInHours: number;
    readonly inputErrorMsg: string;
    readonly restrictedSsrs: readonly string[];
  };
  readonly boardingPassInfoText: string;
  readonly blockedMeals: readonly string[];
  readonly blockNewPromoApplication: readonly string[];
  readonly corporateProductClass: readonly string[];
  readonly displayWomenSpecialFareTillDate: DatedNotice;
  readonly displayHealthProfessionalTillDate: DatedNotice;
  readonly displayDoubledoseFareTillDate: DatedNotice;
  /** The version that the app must have; empty: any. */
  readonly buildVersion: string;
  readonly bookingConfirmationPage: {
    readonly placeHolders: {
      readonly baggageLabelModal: {
        readonly modalHeader: string;
        readonly modalDescription: string;
        readonly modalLaterCta: string;
        readonly modalWebCheckInCta: string;
      };
      readonly webCheckInCTA: {
        readonly infoHeading: string;
        readonly info: string;
        readonly webCheckInCTALabel: string;
      };
    };
  };
  readonly boardingPassPage: {
    readonly placeHolders: BaggageLabelTexts;
    readonly advertisementBanner?: {
      readonly bannerImage?: string;
      readonly redirect?: boolean;
      readonly redirectionUrl?: string;
    };
  };
  readonly checkInBaggage: { readonly description: string; readonly dimensions: string; readonly maxWeight: string };
  readonly checkinTripDetailsPage: {
    readonly placeHolders: { readonly thankYouNote: string; readonly yourTripDetails: string };
  };
  readonly convenienceFeeCodes: readonly string[];
  readonly checkedInSucessInfo: {
    readonly message: string;
    readonly messageDescription: string;
    readonly messageDescriptionOfLessThen12H: string;
    readonly timeIntervalForMessageInHours: number;
  };
  readonly disabledAddons: DisabledAddons;
  readonly disabledTarlaMaxMealDates: { readonly from: string; readonly till: string };
  readonly disabledStations: string;
  readonly domesticTravelInsuranceUrl: string;
  readonly excessBaggageNote: string;
  readonly gstForEconomyFlights: number;
  readonly gstExemptedStations: readonly string[];
  readonly internationalTravelInsuranceUrl: string;
  readonly minTarlamaxFareDomestic: number;
  readonly minTarlamaxFareInternational: number;
  readonly newExpModalLink: string;
  readonly tarlaMealsMenuLink: string;
  /** Milliseconds. */
  readonly splashScreenTimeout?: number;
  /** Milliseconds for which the chosen stations and dates stay on the device. */
  readonly localStorageExpireTime: number;
  readonly srpSaleLabel: string;
  readonly travelDateForPnrCredit: string;
  readonly allowedQueuesForPnrCredit: readonly string[];
  readonly pathsToEnableChat: readonly string[];
  /** Rupees for each passenger and sector. */
  readonly convenienceFee: { readonly upi: number; readonly domestic: number; readonly international: number };
  readonly modalForDubaiFlight: {
    readonly enable: boolean;
    readonly destinationStation: readonly string[];
    readonly dateTillVisible: string;
    readonly header: string;
    readonly subHeader: string;
    readonly listPoints: readonly string[];
    readonly footerNote: string;
  };
  /** Minutes to departure below which the offer is not made. */
  readonly emptyAdjacentSeat: { readonly timeDuration: number };
  readonly excessBaggage: {
    readonly placeHolders: {
      readonly isVisible: boolean;
      readonly domesticSubTitle: string;
      readonly internationalSubTitle: string;
    };
  };
  readonly unsupportedCurrency: readonly string[];
  readonly availableCurrencies: readonly CurrencyOption[];
  readonly tarlaClubAPIAlertMessage: string;
}

/** In rupees, for each passenger. */
type PriceInRupees = { readonly INR: number };

/** What travellers may correct in their names, and what it costs. */
export interface NameCorrectionTerms {
  readonly title: string;
  readonly description: {
    readonly header: string;
    readonly listPoints?: readonly string[];
    /** Has "#PRICE#" in the place of the fee. */
    readonly footer: string;
  };
  readonly fee: { readonly domestic: PriceInRupees; readonly international: PriceInRupees };
}

/** What only the backend's copy holds. */
export interface ServerMetaInfo {
  readonly tarlaClubUrl?: string;
  readonly staticPagesUrl?: string;
  readonly systemUpgradeData?: SystemUpgradeData;
  readonly specialCategories?: readonly SpecialCategoryOption[];
  /** When the fare for super senior citizens is offered, and for which travel days. */
  readonly displaySSCTDate?: DateWindow;
  readonly applicableTravelDatesSSCT?: DateWindow;
  readonly DealsHomeOptions?: readonly HomeDeal[];
  readonly standardPromos?: readonly string[];
  readonly technicalHaltStations?: readonly string[];
  readonly enableGraphSearch?: boolean;
  /** The stations that have a travel notice, and the notices by station. */
  readonly OkToBoardSectors?: { readonly destinationCodes: readonly string[]; readonly orginCodes: readonly string[] };
  readonly OkToBoardSectorsDestination?: Readonly<Record<string, TravelNotice>>;
  readonly OkToBoardSectorsOrigin?: Readonly<Record<string, TravelNotice>>;
  readonly fareLockMeta?: FareLockMeta;
  readonly paymentOptions?: readonly PaymentMethod[];
  /** The names of the ways of paying in the order of their rows. */
  readonly paymentSortKeyArray?: readonly string[];
  readonly agentRolesMeta?: Readonly<
    Record<
      string,
      {
        readonly productClassListTohideFares: readonly string[];
        /** Further classes to hide, by special category. */
        readonly specialCats: Readonly<Record<string, { readonly productClasses: readonly string[] }>>;
      }
    >
  >;
  readonly comparisonSearchFares?: readonly ComparedService[];
  readonly specialAssistanceOptions?: readonly SpecialAssistanceOption[];
  readonly reasonsForWheelChair?: readonly WheelChairReason[];
  readonly InternationalExcessbaggage?: SlabNotice;
  /** The routes, "DEL-BOM", on which a flex fare brings other meals. */
  readonly tarlaFlexCappingSectors?: readonly string[];
  readonly travelInsurance?: TravelInsuranceMeta;
  readonly domesticTravelInsuranceProductNoteUrl?: string;
  readonly internationalTravelInsuranceProductNoteUrl?: string;
  readonly nameCorrection?: NameCorrectionTerms;
  readonly isCheckInAllowedInternational?: boolean;
  readonly internationalCheckInErrorMsg?: string;
  readonly minCheckInTimeInternational?: string;
  readonly maxCheckInTimeInternational?: string;
  readonly mealsCodeForTMAX50Mins?: readonly string[];
  readonly mealsCodeForTPLUS50Mins?: readonly string[];
  readonly mealsCodeForSEATMEALCOMBO50Mins?: readonly string[];
  readonly mealCodeForCORPLTCGOVT?: readonly string[];
  readonly mealsCodeForTarlaFlexRemovedFirstLeg?: readonly string[];
  readonly mealsCodeForTarlaFlexRemovedOtherLeg?: readonly string[];
  readonly mealsCodeForTMAXAbove75Mins?: readonly string[];
  readonly tarlaFlexComplementaryMeals?: readonly string[];
}

/** The settings may lack any key: each reader says what holds then. */
export type MetaInfo = Partial<BuiltInMetaInfo> & ServerMetaInfo;

export interface MealCategoryConfig {
  readonly id: number;
  readonly title: string;
  readonly sortIndex: number;
}

export interface MealSetting {
  readonly code: string;
  /** The id of its `MealCategoryConfig`. */
  readonly category: number;
  readonly name: string;
  readonly shortName: string;
  readonly description: string;
  readonly picture: string;
  readonly sortIndex: number;
  readonly vegMeal: string;
  readonly equipmentTypes?: readonly string[];
  readonly mealTimings?: readonly {
    readonly start: string;
    readonly end: string;
    readonly time: string;
    readonly month?: readonly {
      readonly start: string;
      readonly shortName: string;
      readonly description: string;
      readonly picture: string;
    }[];
  }[];
  readonly applicableTravelDates?: readonly { readonly startDate: string; readonly endDate: string }[];
}

export type MealsMetaInfo = Partial<
  Omit<
    BuiltInMetaInfo,
    | 'blockNewPromoApplication'
    | 'corporateProductClass'
    | 'displayWomenSpecialFareTillDate'
    | 'displayHealthProfessionalTillDate'
    | 'displayDoubledoseFareTillDate'
    | 'excessBaggage'
    | 'unsupportedCurrency'
    | 'availableCurrencies'
    | 'tarlaClubAPIAlertMessage'
  >
> & {
  readonly meals?: readonly MealCategoryConfig[];
  readonly mealsSetting?: { readonly meals: readonly MealSetting[] };
};
