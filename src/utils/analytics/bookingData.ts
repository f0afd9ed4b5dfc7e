import type { TarlaMaxSeats } from '#/types/addons';
import type { Booking, Journey, PassengerSegment } from '#/types/booking';
import { getAddonsCharges } from '#/utils/booking/addonCharges';
import { extractTarlaMaxData } from '#/utils/booking/bundles';
import { mealsCode } from '#/utils/booking/codeLists';
import { getFaresAmountForInfant } from '#/utils/booking/fares';
import { FARE_TYPES } from '#/utils/booking/fareTypes';
import { getFlightDurationInMinutes } from '#/utils/booking/flight';
import { FLIGHT_TYPE } from '#/utils/booking/flightTypes';
import { getPassengersCountObject } from '#/utils/booking/passengers';
import { getJourneyFare } from '#/utils/booking/productClasses';
import { marketOf, segmentsOf } from '#/utils/booking/segments';
import { getSeatDataFromBookingObject } from '#/utils/booking/soldSeats';
import { TARLA_ASSURANCE_SSR_KEY_BACKEND } from '#/utils/booking/ssrCodes';
import type { DigitalDataParams } from './digitalData';

const getMobile = ({ contacts }: Booking) => {
  const phone = contacts.P?.phoneNumbers[0];
  return `${phone?.countryCode ?? ''}${phone?.mobileNumberWithoutCC ?? ''}`.trim();
};

function getTripDataFromBooking(booking: Booking): DigitalDataParams {
  const { journeys, breakdown, contacts, passengers, primaryPassengerKey, recordLocator } = booking;
  const { totalPassengers, noOfAdults, noOfChildren, noOfInfants } = getPassengersCountObject(booking);
  const isRoundTrip = journeys.length === 2;

  return {
    trpBkngRouteOption: isRoundTrip ? 'Round Trip' : 'One Way',
    trpBkngTripAmount: breakdown.totalAmount,
    trpBkngGstInfo: contacts.G !== undefined,
    trpBkngEmail: contacts.P?.emailAddress,
    trpBkngMobile: getMobile(booking),
    trpBkngPnr: recordLocator,
    trpBkngFlightSegments: segmentsOf(booking).length,
    trpBkngRouteDetails: journeys
      .map(({ segments }) => segments.map(({ identifier }) => identifier.carrierCode + identifier.identifier).join('-'))
      .join(':'),
    trpBkngGenderDetails: passengers[primaryPassengerKey]?.name?.title,
    trpBkngPassengerDetails: [noOfAdults, noOfChildren, noOfInfants].join(':'),
    trpBkngNoOfPassengers: `${totalPassengers}`,
    flghtBkngNoOfPassengers: isRoundTrip ? [`${totalPassengers}`, `${totalPassengers}`] : [`${totalPassengers}`],
    trpBkngBaseFare: breakdown.journeyTotals.totalAmount,
    trpBkngTaxes: breakdown.journeyTotals.totalTax,
    trpBkngInfant: getFaresAmountForInfant(booking),
  };
}

/** What the passengers hold of one kind, journey by journey: "12A-12B_14C" tells the seats of two segments. */
function summarize(journeys: readonly Journey[], read: (held: PassengerSegment) => readonly string[]) {
  const held = journeys.map(({ segments }) =>
    segments.map(({ passengerSegment }) => Object.values(passengerSegment).flatMap(read)),
  );
  const counts = held.map((segments) => segments.flat().length);
  return {
    texts: held.map((segments, i) => (counts[i] ? segments.map((codes) => codes.join('-')).join('_') : '')),
    counts: counts.map(String),
    flags: Array.from({ length: Math.max(journeys.length, 2) }, (_, i) => (counts[i] ? 1 : 0)),
  };
}

const summarizeSsrs = (journeys: readonly Journey[], isCounted: (code: string) => boolean) =>
  summarize(journeys, ({ ssrs }) => ssrs.map(({ ssrCode }) => ssrCode).filter(isCounted));

/** What the seats cost on the segments that the TarlaMax bundle covers. */
function getTarlaMaxPrice(booking: Booking, tarlaMaxSeats?: TarlaMaxSeats) {
  if (!tarlaMaxSeats) return 0;
  const { tarlaMaxAddonSegments } = extractTarlaMaxData(booking, tarlaMaxSeats);
  return Object.values(getSeatDataFromBookingObject(booking))
    .flatMap((segments) => tarlaMaxAddonSegments.flatMap((segmentKey) => Object.values(segments[segmentKey] ?? {})))
    .reduce((total, { finalAmountOfAddon = 0 }) => total + finalAmountOfAddon, 0);
}

const getGiftCardAmount = ({ payments }: Booking) =>
  payments
    .filter(({ code, amounts }) => code === 'GC' && amounts.amount > 0)
    .reduce((total, { amounts }) => total + amounts.collected, 0);

function getFlightDataFromBooking(booking: Booking, tarlaMaxSeats?: TarlaMaxSeats): DigitalDataParams {
  const { journeys, stationCodeTimeZoneOffsets: offsets, typeOfSale } = booking;
  const designators = journeys.map(({ designator }) => designator);
  const [departureDate, returnDate] = designators.map(({ departure }) => departure.slice(0, 10));

  const seats = summarize(journeys, ({ seats: [seat] }) => (seat ? [seat.unitDesignator] : []));
  const meals = summarizeSsrs(journeys, (code) => mealsCode.includes(code));
  const bags = summarizeSsrs(journeys, (code) => /^[EI]B/.test(code));
  const assurances = summarizeSsrs(journeys, (code) => code === TARLA_ASSURANCE_SSR_KEY_BACKEND);

  const charges = getAddonsCharges(booking);
  const tarlaMaxPrice = getTarlaMaxPrice(booking, tarlaMaxSeats);
  const giftCardAmount = getGiftCardAmount(booking);

  return {
    flghtBkngClass: journeys.map((journey) => {
      const productClass = getJourneyFare(journey)?.productClass;
      return FARE_TYPES.find((type) => type.productClass.some((code) => code === productClass))?.title ?? null;
    }),
    flghtBkngFlightType: journeys.map(({ flightType }) => FLIGHT_TYPE[flightType] ?? null),
    flghtBkngRoute: journeys.map((journey) => marketOf(journey, '-')),
    flghtBkngOrigin: designators.map(({ origin }) => origin),
    flghtBkngDestination: designators.map(({ destination }) => destination),
    flghtBkngDepartureDate: departureDate,
    flghtBkngArrivalDate: returnDate,
    flghtBkngTripDuration: designators.map(({ arrival, departure, destination, origin }) =>
      getFlightDurationInMinutes(arrival, departure, offsets[destination] ?? 0, offsets[origin] ?? 0),
    ),
    flghtBkngSeatSelected: seats.texts,
    flghtBkngMealSelected: meals.texts,
    flghtBkngBaggageSelected: bags.texts,
    flghtBkngIsSeatSelected: seats.flags,
    flghtBkngIsMealSelected: meals.flags,
    flghtBkngIsBaggageSelected: bags.flags,
    flghtBkngIsVLAssuranceSelected: assurances.flags,
    flghtBkngNoOfSeats: seats.counts,
    flghtBkngNoOfMeals: meals.counts,
    flghtBkngNoOfBagges: bags.counts,
    flghtBkngNoOfTarlaAssurance: assurances.counts,
    trpBkngTraInsu: charges.travelInsurancePrice,
    trpBkngPrevo: charges.prevoPrice,
    trpBkngMeal: charges.mealsPrice,
    trpBkngBag: charges.excessBaggagePrice,
    trpBkngSeatAndMeal: charges.seatAndMealPrice,
    trpBkngTarlaMax: tarlaMaxPrice,
    trpBkngSeat: charges.seatsPrice - tarlaMaxPrice,
    flghtBkngIsGiftCard: giftCardAmount > 0,
    flghtBkngGiftCardamount: giftCardAmount,
    flghtBkngPromocode: typeOfSale.promotionCode,
  };
}

/** What the tracker wants to know of a booking; nothing of one that can't be read. */
export function getDigitalDataFromBooking(booking: Booking, tarlaMaxSeats?: TarlaMaxSeats): DigitalDataParams {
  try {
    return { ...getTripDataFromBooking(booking), ...getFlightDataFromBooking(booking, tarlaMaxSeats) };
  } catch {
    return {};
  }
}
