import { Platform } from 'react-native';
import type { Booking } from '#/types/booking';
import { quietly } from '#/utils/analytics/quietly';
import { trackEvent } from '#/utils/analytics/trackEvent';
import { getAddonsCharges } from '#/utils/booking/addonCharges';
import { getFaresAmountForInfant, getFaresAmountForTrip } from '#/utils/booking/fares';
import { getJourneyTypeLabel } from '#/utils/booking/flight';
import { getPassengersCountObject, getTotalNumberOfPassengers } from '#/utils/booking/passengers';
import { getBookingTypeLabel } from '#/utils/booking/productClasses';
import { marketOf, segmentsOf } from '#/utils/booking/segments';
import { priceOfFees } from '#/utils/booking/splitData';

const ALPHABET = '123456789abcdefghijkmnopqrstuvwxyzABCDEFGHJKLMNPQRSTUVWXYZ';
const ID_LENGTH = 22;

/** A random UUID in as few letters as can be. */
function newTransactionId() {
  const base = BigInt(ALPHABET.length);
  let rest = BigInt(`0x${crypto.randomUUID().replaceAll('-', '')}`);
  let id = '';
  for (; rest > 0n; rest /= base) id = ALPHABET.charAt(Number(rest % base)) + id;
  return id.padStart(ID_LENGTH, ALPHABET.charAt(0));
}

/** What was sold, for the web's tag manager. */
export function bookingTransaction(booking: Booking) {
  const { journeys, convenienceFeeCodes, breakdown } = booking;
  const name = journeys[0] ? marketOf(journeys[0], '|') : '';
  const category = `${getBookingTypeLabel(booking)}|${getJourneyTypeLabel(journeys)}`;
  const addons = getAddonsCharges(booking);
  const fares = getFaresAmountForTrip(booking) + getFaresAmountForInfant(booking);
  const fees = priceOfFees(booking, convenienceFeeCodes);
  const services = breakdown.passengerTotals.services?.charges ?? [];
  const areAmongAddons = services.some(({ code }) => convenienceFeeCodes.includes(code ?? ''));

  const product = (sku: string, price: number, quantity: number) =>
    quantity > 0 ? [{ sku, name, price: Math.trunc(price / quantity), quantity }] : [];
  return {
    transactionTotal: fares + addons.totalAddonsPrice + (areAmongAddons ? 0 : fees),
    transactionProducts: [
      ...product('Flights', fares + fees, getTotalNumberOfPassengers(booking)).map((sold) => ({ ...sold, category })),
      ...product('Seats', addons.seatsPrice, addons.seatsCount),
      ...product('Meals', addons.mealsPrice, addons.mealsCount),
      ...product('Excess Baggage', addons.excessBaggagePrice, addons.excessBaggageCount),
      ...product('TarlaAssurance', addons.tarlaAssurancePrice, addons.tarlaAssuranceCount),
    ],
  };
}

const CABINS: Readonly<Record<string, string>> = { SC: 'PremiumEconomy', CS: 'PremiumEconomy', BC: 'Business' };

/** The same as an advertiser's conversion. */
export function flightConversion(booking: Booking) {
  const { breakdown, currencyCode, journeys } = booking;
  const { totalPassengers, noOfAdults, noOfChildren, noOfInfants } = getPassengersCountObject(booking);
  return {
    value: String(breakdown.totalAmount),
    currency: currencyCode,
    trip_type: journeys.length > 1 ? 'RoundTrip' : 'OneWay',
    passengers_total: String(totalPassengers),
    passengers_adult: String(noOfAdults),
    passengers_child: String(noOfChildren),
    passengers_infant_in_seat: '0',
    passengers_infant_in_lap: String(noOfInfants),
    items: segmentsOf(booking).map(({ fares, identifier, designator }) => {
      const cabin = CABINS[fares[0]?.productClass ?? ''] ?? 'Economy';
      return {
        travel_class: cabin,
        fare_product: cabin,
        booking_code: cabin === 'Business' ? 'C' : 'Y',
        flight_number: identifier.carrierCode + identifier.identifier,
        origin: designator.origin,
        destination: designator.destination,
        start_date: designator.departure.slice(0, 10),
      };
    }),
  };
}

// Only web pages have a tag manager.
const report = (tell: () => void) => Platform.OS === 'web' && quietly(tell);

export const trackFlightConversionEvent = (booking: Booking) =>
  report(() => trackEvent('gfconversion', { FCData: flightConversion(booking) }));

export const trackBookingTransaction = (booking: Booking) =>
  report(() => trackEvent('ecomm', { transactionId: newTransactionId(), ...bookingTransaction(booking) }));
