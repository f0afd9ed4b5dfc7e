import type {
  BookingBreakdown,
  ChargeTotals,
  PassengerCharges,
  PassengerFee,
  PassengerTypeCode,
  ServiceCharge,
} from '#/types/booking';
import { PASSENGER_FARE_SERVICE_CHARGE_TPYE, totalWithTaxes } from '#/utils/booking/charges';
import { FARE_HOLD_FEE_CODES } from '#/utils/booking/feeCodes';
import { isFarePrice, totalOf } from './fares';
import { sum } from './money';
import { infantFeesOf, otherFeesOf, seatFeesOf, ssrFeesOf } from './passengerFees';
import { type BookedJourney, journeysLeft, type Reservation, type Traveller } from './reservation';

const { PromotionDiscount, Tax } = PASSENGER_FARE_SERVICE_CHARGE_TPYE;

const isTax = ({ type }: ServiceCharge) => type === Tax;

function totals(fees: readonly PassengerFee[]): ChargeTotals | undefined {
  const charges = fees.flatMap(({ serviceCharges }) => serviceCharges);
  if (!charges.length) return undefined;
  return { total: totalOf(charges.filter((charge) => !isTax(charge))), taxes: totalOf(charges.filter(isTax)), charges };
}

const addUp = (all: readonly (ChargeTotals | null | undefined)[]): ChargeTotals | undefined => {
  const present = all.filter((entry) => !!entry);
  if (!present.length) return undefined;
  return {
    total: sum(present.map(({ total }) => total)),
    taxes: sum(present.map(({ taxes }) => taxes)),
    charges: present.flatMap(({ charges }) => charges),
  };
};

const chargesOfPassenger = (reservation: Reservation, { passengerKey, infant }: Traveller): PassengerCharges => ({
  seats: totals(seatFeesOf(reservation, passengerKey)),
  services: totals(otherFeesOf(reservation, passengerKey)),
  specialServices: totals(ssrFeesOf(reservation, passengerKey)),
  infant: (infant && totals(infantFeesOf(reservation, passengerKey))) ?? null,
});

const fareChargesOf = ({ fare }: BookedJourney, type: PassengerTypeCode) =>
  fare.passengerFares.find(({ passengerType }) => passengerType === type)?.serviceCharges ?? [];

/** The fares of all travellers on one journey: the price after discounts, and all that comes on top. */
function faresOfJourney(journey: BookedJourney, travellers: readonly Traveller[]) {
  const charges = travellers.flatMap(({ passengerTypeCode }) => fareChargesOf(journey, passengerTypeCode));
  return {
    totalAmount: totalOf(charges.filter(isFarePrice)),
    totalTax: totalOf(charges.filter((charge) => !isFarePrice(charge))),
    totalDiscount: sum(charges.filter(({ type }) => type === PromotionDiscount).map(({ amount }) => amount)),
  };
}

const lockFeesOf = ({ fees }: Reservation) => fees.filter(({ code }) => FARE_HOLD_FEE_CODES.includes(code));

/** A fare hold is being bought: for now only its fee is due. */
export const isFareBeingLocked = (reservation: Reservation) =>
  reservation.recordLocator === null && lockFeesOf(reservation).length > 0 && !reservation.payments.length;

export function breakdownOf(reservation: Reservation): BookingBreakdown {
  const { travellers, payments } = reservation;
  const journeys = journeysLeft(reservation);
  const fares = journeys.map((journey) => faresOfJourney(journey, travellers));
  const journeyTotals = {
    totalAmount: sum(fares.map(({ totalAmount }) => totalAmount)),
    totalTax: sum(fares.map(({ totalTax }) => totalTax)),
    totalDiscount: sum(fares.map(({ totalDiscount }) => totalDiscount)),
  };

  const passengers = travellers.map((traveller) => chargesOfPassenger(reservation, traveller));
  const passengerTotals: PassengerCharges = {
    seats: addUp(passengers.map(({ seats }) => seats)),
    services: addUp(passengers.map(({ services }) => services)),
    specialServices: addUp(passengers.map(({ specialServices }) => specialServices)),
    infant: addUp(passengers.map(({ infant }) => infant)),
  };

  const totalAmount = sum([
    journeyTotals.totalAmount,
    journeyTotals.totalTax,
    ...Object.values(passengerTotals).map(totalWithTaxes),
  ]);
  const due = sum([totalAmount, ...payments.map(({ amounts }) => -amounts.amount)]);

  return {
    totalAmount,
    balanceDue: isFareBeingLocked(reservation) ? sum(lockFeesOf(reservation).map(({ amount }) => amount)) : due,
    authorizedBalanceDue: due,
    journeyTotals,
    journeys: Object.fromEntries(
      journeys.map(({ journeyKey }, index) => [
        journeyKey,
        {
          totalAmount: sum([(fares[index]?.totalAmount ?? 0) / travellers.length]),
          totalTax: sum([(fares[index]?.totalTax ?? 0) / travellers.length]),
        },
      ]),
    ),
    passengerTotals,
    passengers: Object.fromEntries(
      travellers.map(({ passengerKey }, index) => [passengerKey, passengers[index] ?? {}]),
    ),
  };
}

export const FARE_HOLD = 'FL';

/** Apart from the hold of a fare, money has come for the booking before. */
export const hasBeenPaid = ({ payments, modifiedDate }: Reservation) =>
  payments.some(({ code, createdDate }) => code !== FARE_HOLD && createdDate <= modifiedDate);

export const isPaid = (reservation: Reservation) =>
  reservation.recordLocator !== null && breakdownOf(reservation).balanceDue <= 0;
