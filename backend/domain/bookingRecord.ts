import type { Booking, BookingFlags, Fare, Journey, Passenger, PassengerSegment, Segment } from '#/types/booking';
import { bookingInfoStatus } from '#/utils/booking/codeLists';
import { defaultMetaInfo } from '#/utils/config/defaultMetaInfo';
import { breakdownOf } from './breakdown';
import { fareLockOffers } from './fareLock';
import { isInternational } from './fares';
import {
  CARRIER,
  designatorOf,
  flightReferenceOf,
  flightTypeOf,
  identifierOf,
  legRecordsOf,
  segmentKeyOf,
  stopsOf,
} from './flightRecords';
import { endsOf, legsOf } from './journeys';
import { infantFeesOf, otherFeesOf, seatFeesOf, ssrFeesOf, ssrNumberOf } from './passengerFees';
import type { BookedJourney, Reservation, Traveller } from './reservation';
import { localTime, minutesBetween } from './time';
import type { Flight } from './timetable';

const CHECKIN_OPENS = 48 * 60;
const CHECKIN_CLOSES = 75;
const LAST_CHANGE = 120;
const HOLD_HOURS = 48;

const minutesToDeparture = ({ flights }: BookedJourney, now: Date) => {
  const { origin, departure } = endsOf(flights);
  return minutesBetween(localTime(now, origin.offset), departure);
};

const isPaid = (reservation: Reservation) =>
  reservation.recordLocator !== null && breakdownOf(reservation).balanceDue <= 0;

function isCheckinOpen(reservation: Reservation, journey: BookedJourney, now: Date) {
  const minutes = minutesToDeparture(journey, now);
  return isPaid(reservation) && !journey.isCancelled && minutes <= CHECKIN_OPENS && minutes >= CHECKIN_CLOSES;
}

/** A journey's fare is charged with its first flight; the flights after a change of planes carry it without a price. */
const withoutPrice = (fare: Fare): Fare => ({
  ...fare,
  passengerFares: fare.passengerFares.map((passengerFare) => ({
    ...passengerFare,
    fareAmount: 0,
    revenueFare: 0,
    serviceCharges: passengerFare.serviceCharges.slice(0, 1).map((charge) => ({ ...charge, amount: 0 })),
  })),
});

function passengerSegmentOf(
  reservation: Reservation,
  journey: BookedJourney,
  flight: Flight,
  { passengerKey, infant }: Traveller,
): PassengerSegment {
  const segmentKey = segmentKeyOf(flight);
  const isOwn = (sale: { readonly passengerKey: string }) => sale.passengerKey === passengerKey;
  return {
    passengerKey,
    liftStatus: journey.checkedIn?.includes(passengerKey) ? 1 : 0,
    hasInfant: !!infant,
    seats: reservation.seats
      .filter((seat) => isOwn(seat) && seat.segmentKey === segmentKey)
      .map(({ unitKey, unitDesignator, seatInformation, createdDate }) => ({
        unitKey,
        unitDesignator,
        seatInformation,
        isaddedInState: createdDate > reservation.modifiedDate,
      })),
    ssrs: reservation.ssrs
      .filter((ssr) => isOwn(ssr) && ssr.segmentKeys.includes(segmentKey))
      .map((ssr) => {
        const place =
          legRecordsOf(flight).find(({ legKey }) => legKey === ssr.legKey)?.designator ?? designatorOf([flight]);
        return {
          ssrCode: ssr.ssrCode,
          ssrKey: ssr.ssrKey,
          ssrNumber: ssrNumberOf(reservation, ssr),
          feeCode: ssr.feeCode,
          note: ssr.note ?? null,
          market: { origin: place.origin, destination: place.destination },
          count: 1,
          isConfirmed: ssr.createdDate <= reservation.modifiedDate,
        };
      }),
  };
}

function segmentOf(reservation: Reservation, journey: BookedJourney, flight: Flight, now: Date): Segment {
  const isFirst = flight === journey.flights[0];
  const isCheckinable = isCheckinOpen(reservation, journey, now);
  const legs = legRecordsOf(flight, reservation.category);
  return {
    segmentKey: segmentKeyOf(flight),
    designator: designatorOf([flight]),
    identifier: identifierOf(flight),
    flightReference: flightReferenceOf(flight),
    international: isInternational({ ...journey, flights: [flight] }),
    isConfirming: !!journey.isConfirming,
    isStandby: false,
    isCheckinable,
    ...(!isCheckinable && { checkinableReason: 'Web check-in is open from 48 hours to 75 minutes before departure.' }),
    fares: [isFirst ? journey.fare : withoutPrice(journey.fare)],
    legs: journey.isCancelled
      ? legs.map((leg) => ({
          ...leg,
          legInfo: { ...leg.legInfo, status: 2 },
          operationsInfo: { operationalstatus: 'Cancelled' },
        }))
      : legs,
    passengerSegment: Object.fromEntries(
      reservation.travellers.map((traveller) => [
        traveller.passengerKey,
        passengerSegmentOf(reservation, journey, flight, traveller),
      ]),
    ),
  };
}

const journeyOf = (reservation: Reservation, journey: BookedJourney, now: Date): Journey => ({
  journeyKey: journey.journeyKey,
  designator: designatorOf(journey.flights),
  stops: stopsOf(journey.flights),
  flightType: flightTypeOf(journey.flights),
  segments: journey.flights.map((flight) => segmentOf(reservation, journey, flight, now)),
});

function passengerOf(reservation: Reservation, traveller: Traveller): Passenger {
  const { infant, passengerKey, ...details } = traveller;
  const fees = [seatFeesOf, ssrFeesOf, otherFeesOf].flatMap((feesFrom) => feesFrom(reservation, passengerKey));
  return {
    ...details,
    passengerKey,
    fees,
    infant: infant ? { ...infant, fees: infantFeesOf(reservation, passengerKey) } : null,
  };
}

function flagsOf(reservation: Reservation, now: Date): BookingFlags {
  const { journeys, recordLocator } = reservation;
  const [first] = journeys;
  const ends = first && endsOf(first.flights);
  const flying = journeys.filter(({ isCancelled }) => !isCancelled);
  const isCheckedin = journeys.some(({ checkedIn }) => checkedIn?.length);
  const canChange = recordLocator !== null && flying.some((journey) => minutesToDeparture(journey, now) >= LAST_CHANGE);
  return {
    isInternational: {
      booking: journeys.some(isInternational),
      origin: !!ends && ends.origin.countryCode !== 'IN',
      destination: !!ends && ends.destination.countryCode !== 'IN',
    },
    DepartingIndia: Object.fromEntries(
      journeys.map(({ journeyKey, flights }) => [journeyKey, { origin: endsOf(flights).origin.countryCode === 'IN' }]),
    ),
    isCheckinable: journeys.some((journey) => isCheckinOpen(reservation, journey, now)),
    isCheckedin,
    isBookingModifiable: canChange && !isCheckedin,
    isBookingCancellable: canChange && !isCheckedin,
    isAddonAllowed: canChange,
    isEditContact: canChange,
  };
}

const hoursLater = (date: string, hours: number) => new Date(Date.parse(date) + hours * 3_600_000).toISOString();

/** The record that the app reads, with every total and flag as it stands now. */
export function toBooking(reservation: Reservation, now: Date): Booking {
  const { recordLocator, currencyCode, status, createdDate, modifiedDate, travellers, journeys } = reservation;
  const stations = journeys.flatMap(legsOf).flatMap(({ origin, destination }) => [origin, destination]);
  return {
    recordLocator,
    currencyCode,
    primaryPassengerKey: travellers[0]?.passengerKey ?? '',
    isFareBreakupHidden: false,
    isPromoCodeApplied: !!reservation.promotionCode,
    isNewBooking: recordLocator === null,
    info: {
      status,
      paidStatus: isPaid(reservation) ? 1 : 0,
      channelType: 1,
      bookedDate: createdDate,
      createdDate,
      modifiedDate,
    },
    flags: flagsOf(reservation, now),
    typeOfSale: { promotionCode: reservation.promotionCode },
    sales: { source: { organizationCode: CARRIER, agentCode: 'WWW' }, created: { organizationCode: CARRIER } },
    contacts: { P: reservation.contact, G: reservation.gst },
    breakdown: breakdownOf(reservation),
    payments: reservation.payments,
    journeys: journeys.map((journey) => journeyOf(reservation, journey, now)),
    passengers: Object.fromEntries(
      travellers.map((traveller) => [traveller.passengerKey, passengerOf(reservation, traveller)]),
    ),
    hold: { expiration: status === bookingInfoStatus.Hold ? hoursLater(modifiedDate, HOLD_HOURS) : null },
    locators: { recordLocators: [], numericRecordLocator: '' },
    fareLockPrice: fareLockOffers(reservation, now),
    convenienceFeeCodes: defaultMetaInfo.convenienceFeeCodes,
    stationCodeTimeZoneOffsets: Object.fromEntries(stations.map(({ code, offset }) => [code, offset])),
    stationsFullName: Object.fromEntries(stations.map(({ code, name }) => [code, name])),
    changeHistories: {},
    onScreenInfos: {},
    comments: reservation.comments,
  };
}
