/*
 * Turns the stored reservation into the booking record that the app reads. toBooking puts it
 * together: journeyOf and passengerOf shape the flights and travellers, flagsOf decides what may
 * still be done, and changeHistoriesOf tells the times before a move. Totals, flags and the hold's
 * state are derived on each call and not written back to the reservation, so a record is right for
 * the now it was made with and has to be built again after a change.
 */
import type { Booking, BookingFlags, Journey, Passenger } from '#/types/booking';
import { bookingInfoStatus } from '#/utils/booking/codeLists';
import { defaultMetaInfo } from '#/utils/config/defaultMetaInfo';
import { breakdownOf, isPaid } from './breakdown';
import { isCheckinable } from './checkinWindow';
import { endOfHold, fareLockOffers, isHoldOver } from './fareLock';
import { isInIndia, isInternational } from './fares';
import { CARRIER, designatorOf, flightTypeOf, stopsOf } from './flightRecords';
import { endsOf, legsOf, minutesToDeparture } from './journeys';
import { infantFeesOf, otherFeesOf, seatFeesOf, ssrFeesOf } from './passengerFees';
import { type BookedJourney, journeysLeft, type Reservation, type Traveller } from './reservation';
import { segmentRecord } from './segmentRecord';
import { ticketNumberOf } from './ticketNumber';
import { addMinutes } from './time';

/**
 * Stands in as the seller when the reservation names no agent.
 */
const OWN_SITE = { organizationCode: CARRIER, agentCode: 'WWW' };
/**
 * Minutes before departure, with the limit included: a journey that leaves in 120 minutes can
 * still be changed, one in 119 can't.
 */
const LAST_CHANGE = 120;

const journeyOf = (reservation: Reservation, journey: BookedJourney, now: Date): Journey => ({
  journeyKey: journey.journeyKey,
  designator: designatorOf(journey.flights),
  stops: stopsOf(journey.flights),
  flightType: flightTypeOf(journey.flights),
  segments: journey.flights.map((flight) => segmentRecord(reservation, journey, flight, now)),
});

function passengerOf(reservation: Reservation, traveller: Traveller): Passenger {
  // The infant is taken out of the details so that the spread doesn't carry it over without its
  // fees. Its fees stay apart from those of the adult, whose list holds seat, service and other
  // fees in that order.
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
  // Undefined for a reservation without journeys; the origin and destination flags are then false.
  // These two describe the first journey, while the booking flag is true if any journey is
  // international.
  const ends = first && endsOf(first.flights);
  const flying = journeysLeft(reservation);
  const isCheckedin = journeys.some(({ checkedIn }) => checkedIn?.length);
  // One journey that is far enough away is enough. With the outbound flight leaving in 90 minutes
  // and the return in five days, the booking can still be changed. A booking without a record
  // locator, or one whose hold has run out, can't be.
  const canChange =
    recordLocator !== null &&
    !isHoldOver(reservation, now) &&
    flying.some((journey) => minutesToDeparture(journey, now) >= LAST_CHANGE);
  // A check-in on any journey ends changes and cancelling for the whole booking, while add-ons and
  // contact details stay open as long as canChange holds.
  return {
    isInternational: {
      booking: journeys.some(isInternational),
      origin: !!ends && !isInIndia(ends.origin),
      destination: !!ends && !isInIndia(ends.destination),
    },
    DepartingIndia: Object.fromEntries(
      journeys.map(({ journeyKey, flights }) => [journeyKey, { origin: isInIndia(endsOf(flights).origin) }]),
    ),
    isCheckinable: journeys.some((journey) => isCheckinable(reservation, journey, now)),
    isCheckedin,
    isBookingModifiable: canChange && !isCheckedin,
    isBookingCancellable: canChange && !isCheckedin,
    isAddonAllowed: canChange,
    isEditContact: canChange,
  };
}

/** By the station that a leg leaves from, when it was to leave and land before the airline moved it. */
const changeHistoriesOf = (journeys: readonly BookedJourney[]) =>
  Object.fromEntries(
    journeys.flatMap((journey) => {
      // Minutes by which the journey was moved. The legs hold the new times, so the old ones are
      // found by going back: moved by 45, a leg that now leaves at 10:45 had 10:00. A journey that
      // wasn't moved adds no entry.
      const { movedBy } = journey;
      if (!movedBy) return [];
      return legsOf(journey).map(({ origin, departure, arrival }) => [
        origin.code,
        { oldSTD: addMinutes(departure, -movedBy), oldSTA: addMinutes(arrival, -movedBy) },
      ]);
    }),
  );

/** The record that the app reads, with every total and flag as it stands now. */
export function toBooking(reservation: Reservation, now: Date): Booking {
  const { recordLocator, currencyCode, status, createdDate, modifiedDate, travellers, journeys } = reservation;
  const seller = reservation.agent ?? OWN_SITE;
  // Includes the stations of stops on the way. Repeats do no harm, as the lookups below keep one
  // entry per code.
  const stations = journeys.flatMap(legsOf).flatMap(({ origin, destination }) => [origin, destination]);
  // A hold that has run out is shown as cancelled here although the reservation keeps its own
  // status. Payments are passed on without redeemed, which tells what they were made from and is
  // needed on the stored payment to give it back.
  return {
    recordLocator,
    currencyCode,
    primaryPassengerKey: travellers[0]?.passengerKey ?? '',
    isFareBreakupHidden: !!reservation.hidesPrices,
    isPromoCodeApplied: !!reservation.promotionCode,
    isNewBooking: recordLocator === null,
    info: {
      status: isHoldOver(reservation, now) ? bookingInfoStatus.HoldCanceled : status,
      paidStatus: isPaid(reservation) ? 1 : 0,
      channelType: 1,
      bookedDate: createdDate,
      createdDate,
      modifiedDate,
    },
    flags: flagsOf(reservation, now),
    typeOfSale: { promotionCode: reservation.promotionCode },
    sales: { source: seller, created: { organizationCode: seller.organizationCode } },
    contacts: { P: reservation.contact, G: reservation.gst },
    breakdown: breakdownOf(reservation),
    payments: reservation.payments.map(({ redeemed, ...payment }) => payment),
    journeys: journeys.map((journey) => journeyOf(reservation, journey, now)),
    passengers: Object.fromEntries(
      travellers.map((traveller) => [traveller.passengerKey, passengerOf(reservation, traveller)]),
    ),
    hold: { expiration: endOfHold(reservation) },
    locators: { recordLocators: [], numericRecordLocator: recordLocator ? ticketNumberOf(recordLocator) : '' },
    fareLockPrice: fareLockOffers(reservation, now),
    convenienceFeeCodes: defaultMetaInfo.convenienceFeeCodes,
    stationCodeTimeZoneOffsets: Object.fromEntries(stations.map(({ code, offset }) => [code, offset])),
    stationsFullName: Object.fromEntries(stations.map(({ code, name }) => [code, name])),
    changeHistories: changeHistoriesOf(journeys),
    onScreenInfos: {},
    comments: reservation.comments,
    redirectTo: reservation.redirectTo,
  };
}
