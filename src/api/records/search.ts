import type {
  AvailabilityLowFareAnswer,
  AvailabilityResult,
  AvailableFare,
  AvailableJourney,
  AvailableLeg,
  AvailableSegment,
  AvailableTrip,
  LowFareMarket,
  LowFareResult,
} from '#/types/availability';
import { errorRecord } from '#/utils/errorItem';
import { DESIGNATOR, FARE, IDENTIFIER, LEG } from './flights';
import { listOf, needed, oneOrMore, or, type Reader, readableByKey, readableOf, record } from './reading';
import { stationsOf } from './stations';

const TEXTS = {
  carrierString: '',
  departureTime: '',
  arrivalTime: '',
  departureDateString: '',
  arrivalDateString: '',
  flightDuration: '',
};

const readSegment = record<AvailableSegment>({
  ...TEXTS,
  segmentKey: needed,
  designator: DESIGNATOR,
  identifier: IDENTIFIER,
  legs: oneOrMore(record<AvailableLeg>({ ...LEG, ...TEXTS })),
});

const readJourney = record<AvailableJourney>({
  ...TEXTS,
  journeyKey: needed,
  designator: { ...DESIGNATOR, originFullName: '', destinationFullName: '' },
  fares: {},
  stops: 1,
  flightType: 0,
  isInternational: false,
  segments: oneOrMore(readSegment),
});

const readFields = record<AvailabilityResult>({
  trips: listOf(
    or(null, record<AvailableTrip>({ origin: '', destination: '', journeysAvailable: readableOf(readJourney) })),
  ),
  faresAvailable: readableByKey(record<AvailableFare>({ ...FARE, isSumOfSector: false })),
  searchParams: needed,
  stationCodeTimeZoneOffsets: {},
  stationsFullName: {},
  airportNames: {},
  infantFare: { amount: 0 },
});

const readFlights: Reader<AvailabilityResult> = (received) => {
  const result = readFields(received);
  const journeys = result.trips.flatMap((trip) => trip?.journeysAvailable ?? []);
  const legs = journeys.flatMap(({ segments }) => segments).flatMap((segment) => segment.legs);
  return { ...result, ...stationsOf(legs, result) };
};

const readLowFares = record<LowFareResult>({
  lowFareDateMarkets: readableOf(
    record<LowFareMarket>({
      departureDate: needed,
      departureDateToShow: '',
      isCurrentDate: false,
      isOneDayBehindDate: false,
      isOneDayAheadDate: false,
      lowestFareAmount: null,
    }),
  ),
  stationCodeTimeZoneOffsets: {},
});

export const readFlightsAnswer = record<{ readonly data: AvailabilityResult }>({ data: readFlights });

export const readLowFaresAnswer = record<{ readonly data: LowFareResult }>({ data: readLowFares });

const readFlightsOfDay: Reader<AvailabilityLowFareAnswer[0]> = (received) =>
  errorRecord(received).status === 404 ? { status: 404 } : readFlightsAnswer(received);

export const readCombinedAnswer: Reader<AvailabilityLowFareAnswer> = (received) => {
  const [flights, onward, back] = listOf<unknown>((answer) => answer)(received);
  return [readFlightsOfDay(flights), readLowFaresAnswer(onward), readLowFaresAnswer(back)];
};
