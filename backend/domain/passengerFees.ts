/*
 * Writes out what a passenger owes beside the fare, as fee records for the app. Seats, SSRs and
 * other fees start as sales kept on the reservation, infant fees come from its journeys, and all
 * of them pass through feeRecord, which builds the key and the charges. Nothing is stored here:
 * the records are worked out anew from the reservation, so a key must come out the same each time
 * for a fee to be found again.
 */
import type { PassengerFee, ServiceCharge } from '#/types/booking';
import { DISCOUNT_ON_FEE, PASSENGER_FARE_SERVICE_CHARGE_TPYE } from '#/utils/booking/charges';
import { holdsCombo } from './combo';
import { infantCharges } from './fares';
import { designatorOf, flightReferenceOf, legRecordsOf, segmentKeyOf } from './flightRecords';
import { sum } from './money';
import type { Reservation, Sale, SoldSsr } from './reservation';

const { Discount, ServiceCharge: ServiceFee } = PASSENGER_FARE_SERVICE_CHARGE_TPYE;

export const SEAT_FEE = 'SFBO';

/**
 * Missing details and a number 0 are left out of the key. A fee without details thus has the same
 * key here as in dropFees.
 */
export const feeKeyOf = ({ passengerKey, createdDate }: Sale, code: string, ...details: readonly unknown[]) =>
  ['fee', passengerKey, code, ...details, createdDate].filter(Boolean).join('_');

/**
 * The discount goes too, or a free fee would still show a discount line.
 */
const withoutPrice = <T extends Sale>(sale: T): T => ({ ...sale, amount: 0, discount: 0 });

/** What the sale comes to. A promo code's discount is told apart. */
function chargesOf({ amount, discount = 0 }: Sale, code: string, currencyCode: string): ServiceCharge[] {
  // The sale's amount is what is left after the discount: 900 with a discount of 100 becomes a
  // charge of 1000 and a discount of 100.
  const charge = { amount: sum([amount, discount]), code, type: ServiceFee, currencyCode, detail: '' };
  return discount ? [charge, { ...charge, amount: discount, type: Discount, detail: DISCOUNT_ON_FEE }] : [charge];
}

/** What a passenger pays beside the fare: one fee for each thing sold. */
function feeRecord(
  reservation: Reservation,
  sale: Sale,
  code: string,
  details: Partial<PassengerFee> = {},
): PassengerFee {
  const { currencyCode, modifiedDate, recordLocator } = reservation;
  const { createdDate } = sale;
  // Read before the record is built, as both are part of its key; they keep apart the fees of one
  // sale on two flights.
  const { ssrNumber, flightReference } = details;
  // The details come last so that they replace the defaults, the charges included. A fee is
  // confirmed once the booking has a record locator and the sale is no newer than the last
  // modification.
  return {
    passengerFeeKey: feeKeyOf(sale, code, ssrNumber, flightReference),
    code,
    ssrCode: null,
    ssrNumber: 0,
    flightReference: null,
    note: null,
    createdDate,
    override: false,
    isConfirmed: recordLocator !== null && createdDate <= modifiedDate,
    serviceCharges: chargesOf(sale, code, currencyCode),
    ...details,
  };
}

const flightsOf = ({ journeys }: Reservation) => journeys.flatMap(({ flights }) => flights);

const flightWith = (reservation: Reservation, segmentKey: string) =>
  flightsOf(reservation).find((flight) => segmentKeyOf(flight) === segmentKey);

const ownSales = <T extends Sale>(sales: readonly T[], passengerKey: string) =>
  sales.filter((sale) => sale.passengerKey === passengerKey);

export const seatFeesOf = (reservation: Reservation, passengerKey: string) =>
  ownSales(reservation.seats, passengerKey).flatMap((seat) => {
    const flight = flightWith(reservation, seat.segmentKey);
    // A seat whose flight is no longer in the reservation gives no fee.
    if (!flight) return [];
    const { origin, destination } = designatorOf([flight]);
    // A seat covered by a combo stays listed, at 0.
    const sale = holdsCombo(reservation, passengerKey, seat.segmentKey) ? withoutPrice(seat) : seat;
    const fee = feeRecord(reservation, sale, SEAT_FEE, { flightReference: flightReferenceOf(flight) });
    // A discount keeps its own detail; a charge without one gets the route, such as "DEL-BOM".
    const serviceCharges = fee.serviceCharges.map((charge) => ({
      ...charge,
      detail: charge.detail || `${origin}-${destination}`,
    }));
    return [{ ...fee, serviceCharges }];
  });

/** A fee and its SSR find each other by this number: the how manieth of its code on the flight. */
export function ssrNumberOf({ ssrs }: Reservation, ssr: SoldSsr) {
  // SSRs are compared by their first flight, so one that holds for a whole journey has the same
  // number on all its flights.
  const isAlike = ({ passengerKey, ssrCode, segmentKeys }: SoldSsr) =>
    passengerKey === ssr.passengerKey && ssrCode === ssr.ssrCode && segmentKeys[0] === ssr.segmentKeys[0];
  // Counts up to and including the SSR itself: the second meal of one code gets 2. indexOf goes by
  // identity, so a copy of the SSR isn't found and gives 0.
  return ssrs.slice(0, ssrs.indexOf(ssr) + 1).filter(isAlike).length;
}

/**
 * Each charge is followed by a discount of the same amount, so a combo meal shows its price and
 * still adds nothing.
 */
const withFullDiscount = (fee: PassengerFee): PassengerFee => ({
  ...fee,
  serviceCharges: fee.serviceCharges.flatMap((charge) => [charge, { ...charge, code: null, type: Discount }]),
});

/** A fee for each flight that the SSR holds for; the first one has the price. */
export const ssrFeesOf = (reservation: Reservation, passengerKey: string) =>
  ownSales(reservation.ssrs, passengerKey).flatMap((ssr) =>
    ssr.segmentKeys.flatMap((segmentKey, index) => {
      const flight = flightWith(reservation, segmentKey);
      if (!flight) return [];
      // An SSR for the whole flight has no legKey, matches no leg and takes the flight's reference
      // instead.
      const leg = legRecordsOf(flight).find(({ legKey }) => legKey === ssr.legKey);
      // An SSR of 1000 for two flights gives fees of 1000 and 0, so the total counts it once.
      const sale = index === 0 ? ssr : withoutPrice(ssr);
      const fee = feeRecord(reservation, sale, ssr.feeCode ?? ssr.ssrCode, {
        ssrCode: ssr.ssrCode,
        ssrNumber: ssrNumberOf(reservation, ssr),
        flightReference: leg?.flightReference ?? flightReferenceOf(flight),
        note: ssr.note ?? null,
      });
      return ssr.isComboMeal ? withFullDiscount(fee) : fee;
    }),
  );

/**
 * These belong to no flight, so their keys carry no number or reference.
 */
export const otherFeesOf = (reservation: Reservation, passengerKey: string) =>
  ownSales(reservation.fees, passengerKey).map((fee) =>
    feeRecord(reservation, fee, fee.code, { note: fee.note ?? null }),
  );

/** An infant pays once for each journey. */
export function infantFeesOf(reservation: Reservation, passengerKey: string) {
  const { journeys, currencyCode, createdDate } = reservation;
  return journeys.flatMap((journey) => {
    const [firstFlight] = journey.flights;
    // A cancelled journey costs the infant nothing.
    if (!firstFlight || journey.isCancelled) return [];
    // The amount has no effect, since the serviceCharges from infantCharges replace those made
    // from the sale; the sale is there for the key and the date.
    const sale = { passengerKey, amount: 0, createdDate };
    const flightReference = flightReferenceOf(firstFlight);
    const serviceCharges = infantCharges(journey, currencyCode);
    return [feeRecord(reservation, sale, 'INFT', { ssrCode: 'INFT', ssrNumber: 1, flightReference, serviceCharges })];
  });
}
