import type { Booking, Journey, Segment } from '#/types/booking';
import { segmentsOf } from './segments';

export const TARLA_MAX_CLASSES = ['TC', 'CS', 'MC', 'CM'];
export const FLEX_CLASSES: readonly string[] = ['TF', 'FS'];
export const CORPORATE_CLASSES = ['CP', 'PC'];
export const LTC_CLASSES = ['LA', 'LC'];
export const GOVT_CLASS = 'GE';
const GROUP_SERVICES = ['G', 'GD'];
const RESTRICTED_PROMO_SERVICES = ['LTC', 'LTC1', 'LTC2', 'LTC3'];

const TYPE_LABELS: Readonly<Record<string, string>> = {
  TC: 'TarlaMax',
  CS: 'TarlaMax',
  MC: 'Corporate TarlaMax',
  CM: 'Corporate TarlaMax',
  BC: 'TarlaBiz',
  GE: 'GOVT',
  LC: 'LTC',
  LA: 'LTC',
};

/** The fare that gives a journey its product class and class of service. */
export const getJourneyFare = (journey: Journey) => journey.segments[0]?.fares[0];

/** A booking takes its type from both ways of a round trip, otherwise from its first journey. */
const typicalFares = ({ journeys }: Booking) =>
  (journeys.length === 2 ? journeys : journeys.slice(0, 1)).map(getJourneyFare);

const isSoldAs = (booking: Booking, classes: readonly string[]) =>
  typicalFares(booking).some((fare) => fare && classes.includes(fare.productClass));

export const getBookingTypeLabel = (booking: Booking) =>
  typicalFares(booking)
    .map((fare) => (fare && TYPE_LABELS[fare.productClass]) ?? 'Normal')
    .join('|');

export const isGovtBooking = (booking: Booking) => isSoldAs(booking, [GOVT_CLASS]);

/** Leave travel and government fares have none. */
export const hasConvenienceFee = ({ journeys }: Booking) =>
  journeys.some((journey) => ![...LTC_CLASSES, GOVT_CLASS].includes(getJourneyFare(journey)?.productClass ?? ''));

export const isLTCBooking = (booking: Booking) => isSoldAs(booking, LTC_CLASSES);

export const isRestrictedPromoClassOfService = (booking: Booking) =>
  typicalFares(booking).some((fare) => fare && RESTRICTED_PROMO_SERVICES.includes(fare.classOfService));

/** Its passengers check in one by one, and don't see each other. */
export const isGroupBooking = (booking: Booking) =>
  segmentsOf(booking).some(({ fares: [fare] }) => fare && GROUP_SERVICES.includes(fare.classOfService));

export const hasFareOf = (segments: readonly Segment[], classes: readonly string[]) =>
  segments.some(({ fares }) => fares.some(({ productClass }) => classes.includes(productClass)));

export const isFamilyAndFriendsFareBooking = (booking: Booking) => hasFareOf(segmentsOf(booking), ['XB']);

export const isJourneyHasTarlaMaxProductClass = (booking: Booking, journeyKey: string) =>
  hasFareOf(segmentsOf(booking, journeyKey), TARLA_MAX_CLASSES);

export const isBusinessClassJourney = (journey: Journey) => getJourneyFare(journey)?.productClass === 'BC';

export const keysOf = (journeys: readonly Journey[]) => journeys.map(({ journeyKey }) => journeyKey);

export const extractBusinessClassJourneys = ({ journeys }: Booking) => keysOf(journeys.filter(isBusinessClassJourney));

export const extractTarlaFlexData = ({ journeys }: Booking) => ({
  tarlaFlexFareJourneys: keysOf(
    journeys.filter(({ segments }) =>
      segments.some(({ fares }) =>
        fares.some(({ productClass, isGoverning }) => isGoverning && FLEX_CLASSES.includes(productClass)),
      ),
    ),
  ),
});
