/*
 * Turns the query string of the results page into a complete search. The small readers give
 * undefined for a value that is missing or unusable, and readSearch puts a default in its place.
 * It also notes in isChanged whether the trip type, a date or a count had to be mended, so that
 * the caller can write the address anew. Without two stations there is no search at all.
 */
import {
  DEFAULT_ADULT_COUNT,
  DEFAULT_CHILD_COUNT,
  DEFAULT_INFANT_COUNT,
  DEFAULT_JOURNEY_CLASS,
  DEFAULT_SR_CITIZEN_COUNT,
} from '#/features/App/model/constants';
import type { TripDate } from '#/types/search';
import { dateUtils } from '#/utils/dateUtils';
import { queryParams } from '#/utils/queryParams';
import { trip } from '#/utils/trip';
import { ONE_WAY_TRIP, TWO_WAY_TRIP } from '#/utils/tripTypes';
import type { FlightSearch } from './types';

/** The search in the results page's address. */
export interface SearchFromUrl extends FlightSearch {
  readonly onWardDate: Date;
  /** Empty unless it is a round trip. */
  readonly returnDate: TripDate;
  /** The address lacked something, and this search has a default in its place: write the address anew. */
  readonly isChanged: boolean;
}

const isStation = (code: string | undefined): code is string => Boolean(code) && code !== 'null';

/**
 * "3" becomes a one-way trip, while text that is no number passes as it stands, because NaN > 2 is
 * false.
 */
const readTripType = (text: string | undefined) =>
  text === undefined || Number.parseInt(text, 10) > 2 ? ONE_WAY_TRIP : text;

/**
 * Takes a single leading digit: "3" gives 3 and "2x" gives 2, but "12" gives undefined and so the
 * default.
 */
const readCount = (text = '') => (/^\d(?!\d)/.test(text) ? Number.parseInt(text, 10) : undefined);

/** What a link made of a missing value counts as missing. */
const readText = (text: string | undefined) =>
  text === 'undefined' || text === 'null' ? undefined : text || undefined;

function readDay(text = '') {
  const day = dateUtils.getDateObj(text, 'YYYY-MM-DD');
  return day && dateUtils.isValid(day) ? day : undefined;
}

/** Nothing without both stations. */
export function readSearch(query: string, now = new Date()): SearchFromUrl | undefined {
  const { from, to, currency = 'INR', flow, category, specialCategory, redirectTo, ...given } = queryParams(query);
  if (!isStation(from) || !isStation(to)) return undefined;

  const tripType = readTripType(given.tripType);
  const departure = readDay(given.departure);
  const onWardDate = departure ?? trip.getDepartureDate(now);
  // The empty string means that no return is needed, undefined that a round trip lacks a readable
  // one. The steps below rely on that difference.
  const comeBack = tripType === TWO_WAY_TRIP ? readDay(given.return) : '';
  // Must be ?? and not ||, or a one-way trip would get a return date as well.
  const returnDate = comeBack ?? trip.getReturnDate(onWardDate, now);
  const counts = {
    adult: readCount(given.adult),
    child: readCount(given.child),
    infant: readCount(given.infant),
    srCitizen: readCount(given.srCitizen),
  };
  // An unneeded return is '' and doesn't count as missing here.
  const isMissing = [departure, comeBack, ...Object.values(counts)].includes(undefined);
  const hasNeedlessReturn = comeBack === '' && Boolean(given.return);

  return {
    origin: { stationCode: from },
    destination: { stationCode: to },
    tripType,
    onWardDate,
    returnDate,
    onWardDateString: trip.getFormattedDate(onWardDate),
    returnDateString: returnDate && trip.getFormattedDate(returnDate),
    pax: {
      adult: counts.adult ?? DEFAULT_ADULT_COUNT,
      child: counts.child ?? DEFAULT_CHILD_COUNT,
      infant: counts.infant ?? DEFAULT_INFANT_COUNT,
      srCitizen: counts.srCitizen ?? DEFAULT_SR_CITIZEN_COUNT,
      journeyClass: DEFAULT_JOURNEY_CLASS,
    },
    currency,
    flow: readText(flow),
    category: readText(category),
    specialCategory: readText(specialCategory),
    redirectTo,
    isChanged: isMissing || hasNeedlessReturn || tripType !== given.tripType,
  };
}
