import type { DatedNotice, DateWindow, FeatureConfig, MetaInfo, SpecialCategoryOption } from '#/types/config';
import type { PaxCounts, SearchParams } from '#/types/search';
import {
  ADULTS_ONLY_SPECIAL_CATS,
  CHILDREN_ONLY_SPECIAL_CATS,
  DOUBLEDOSE,
  HEALTHCARE_PROFESSIONAL,
  INDIAN_ARMED_FORCES,
  INFANT_ONLY_SPECIAL_CATS,
  PLATINUM_CITIZENS,
  SENIOR_CITIZEN,
  WOMEN_PROFESSIONAL,
} from '#/utils/booking/specialFares';
import { dateUtils } from '#/utils/dateUtils';
import { searchParamsUtils } from '#/utils/searchParamsUtils';
import { TWO_WAY_TRIP } from '#/utils/tripTypes';
import { withoutLoneInfants } from './passengers';

function paxFor(category: string, pax: PaxCounts, keepsChildren: boolean): PaxCounts {
  const adult = pax.adult || 1;
  if (INFANT_ONLY_SPECIAL_CATS.includes(category))
    return { ...pax, adult: pax.srCitizen ? pax.adult : adult, child: 0 };
  if (ADULTS_ONLY_SPECIAL_CATS.includes(category)) return { ...pax, adult, child: 0, infant: 0, srCitizen: 0 };
  if (CHILDREN_ONLY_SPECIAL_CATS.includes(category)) {
    return { ...pax, adult: 0, child: pax.child || 1, infant: 0, srCitizen: 0 };
  }
  return { ...pax, adult, child: keepsChildren ? pax.child : 0, srCitizen: 0 };
}

/** What a tap on a special fare makes of the search. A second tap takes the fare back. */
export function tapSpecialCat(
  { specialCategory, pax }: Pick<SearchParams, 'specialCategory' | 'pax'>,
  category: string,
  keepsChildren = false,
): Pick<SearchParams, 'specialCategory' | 'pax'> {
  if (category !== specialCategory) {
    return { specialCategory: category, pax: withoutLoneInfants(paxFor(category, pax, keepsChildren)) };
  }
  const travelledAlone = CHILDREN_ONLY_SPECIAL_CATS.includes(category);
  return { specialCategory: '', pax: travelledAlone ? { ...pax, adult: 1, child: 0, infant: 0 } : pax };
}

const dayText = (date: Date | string) => dateUtils.format(date, 'YYYY-MM-DD');

const isWithin = (date: Date | string, { from, to }: DateWindow) =>
  dayText(date) >= dayText(from) && dayText(date) <= dayText(to);

/** By special fare; the one for family and friends tells how many passengers it needs. */
type SpecialCatInfo = Readonly<Record<string, string | ((leastPassengers: number) => string) | undefined>>;

interface SpecialFare extends SpecialCategoryOption {
  /** What it asks for and gives. */
  readonly tooltipContent?: string;
}

/** The special fares that a search can be made for these days. */
export function offeredSpecialFares(
  { specialCategories = [], displaySSCTDate }: MetaInfo,
  { disableSeniorCitizenSpecailCat }: FeatureConfig,
  infoText: SpecialCatInfo,
  now = new Date(),
): readonly SpecialFare[] {
  const isOffered = ({ id }: SpecialCategoryOption) => {
    if (id === SENIOR_CITIZEN) return !disableSeniorCitizenSpecailCat;
    if (id === PLATINUM_CITIZENS) return !displaySSCTDate || isWithin(now, displaySSCTDate);
    return true;
  };
  return specialCategories.filter(isOffered).map((option) => {
    const text = infoText[option.id];
    const tooltipContent = typeof text === 'function' ? text(searchParamsUtils.getPaxMinLimitForFnF()) : text;
    return { ...option, tooltipContent };
  });
}

export interface SpecialFareContext {
  readonly searchParams: Pick<SearchParams, 'onWardDate' | 'returnDate' | 'tripType'>;
  /** One of the stations lies outside India. */
  readonly isInternational: boolean;
  readonly isLoggedIn: boolean;
  readonly metaInfo: MetaInfo;
  readonly featureConfig: FeatureConfig;
}

const tillDateOf = (category: string, metaInfo: MetaInfo): DatedNotice | undefined =>
  ({
    [WOMEN_PROFESSIONAL]: metaInfo.displayWomenSpecialFareTillDate,
    [HEALTHCARE_PROFESSIONAL]: metaInfo.displayHealthProfessionalTillDate,
    [DOUBLEDOSE]: metaInfo.displayDoubledoseFareTillDate,
  })[category];

export const lastDayOfFare = (category: string, metaInfo: MetaInfo) => tillDateOf(category, metaInfo)?.tillDate;

interface TravelDates {
  readonly onWardDate: Date | string;
  readonly returnDate: Date | string;
  readonly tripType: string;
}

/** A one-way search may still hold the return date of the one before. */
const lastTravelDate = ({ onWardDate, returnDate, tripType }: TravelDates) =>
  (tripType === TWO_WAY_TRIP && returnDate) || onWardDate;

/** Whether a trip's dates rule a special fare out, and what the airline says about it. */
export function checkFareDates(category: string, dates: TravelDates, metaInfo: MetaInfo) {
  const date = lastTravelDate(dates);
  const notice = tillDateOf(category, metaInfo);
  if (notice && date && dayText(date) > notice.tillDate) return { isOutOfDate: true, message: notice.msg };
  const travelWindow = category === PLATINUM_CITIZENS ? metaInfo.applicableTravelDatesSSCT : undefined;
  return { isOutOfDate: Boolean(travelWindow && date && !isWithin(date, travelWindow)), message: undefined };
}

function isKeptFromAbroad({ id, disabledForIntlBooking }: SpecialFare, featureConfig: FeatureConfig) {
  const isDomestic = [DOUBLEDOSE, INDIAN_ARMED_FORCES, HEALTHCARE_PROFESSIONAL].includes(id);
  return Boolean(disabledForIntlBooking || (featureConfig.disableSeniorCitizenSpecailCat && isDomestic));
}

/** Whether a special fare can be chosen for this trip, and what is said about it. */
export function toolTipInformation(fare: SpecialFare, context: SpecialFareContext) {
  const { searchParams, isInternational, isLoggedIn, metaInfo, featureConfig } = context;
  const { isOutOfDate, message } = checkFareDates(fare.id, searchParams, metaInfo);

  return {
    tooltipData: message ?? fare.tooltipContent,
    /** It can't stay chosen either. */
    isDisabled:
      isOutOfDate ||
      (isInternational && isKeptFromAbroad(fare, featureConfig)) ||
      (isLoggedIn && fare.id === DOUBLEDOSE),
  };
}
