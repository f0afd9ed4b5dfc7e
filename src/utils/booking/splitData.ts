import type {
  AdjacentSeatTable,
  BundlePaxMap,
  InsuranceState,
  LegSsrTable,
  SelectedSeatTable,
  SelectedSsrTable,
} from '#/types/addons';
import type { Booking } from '#/types/booking';
import { feesOf, netAmount, roundToCents, sum } from './charges';
import { isHoldUnpaid } from './fareHold';
import { FARE_HOLD_FEE_CODES } from './feeCodes';
import { getAddonsInsuranceTotal, getInsuranceTotal, isInsurancePaid } from './insurance';
import { applyJourneyFees, priceOfAddons, priceOfLegAddons, priceOfSeats } from './selectionPrices';
import { getAddonsFromBookings } from './soldAddons';
import { getAdjSeatDataFromBooking, getSeatDataFromBookingObject } from './soldSeats';
import { splitPayments } from './splitPayments';

interface Selections {
  readonly selectedSeats: SelectedSeatTable;
  readonly selectedSSRs: SelectedSsrTable;
  readonly selectedSSRsHotMeals: LegSsrTable;
}

type InsuranceChoice = InsuranceState | { readonly opt: false };

/** What the traveller has chosen so far. Seats, services and meals count together; what is missing is as booked. */
export interface SplitChoices extends Partial<Selections> {
  readonly selectedInsurance?: InsuranceChoice;
  /** The passengers of the seat and meal combo. */
  readonly seatMealComboAddonSegments?: BundlePaxMap;
  /** The empty seats blocked beside passengers. */
  readonly emptyAdjacentSeatsMap?: AdjacentSeatTable;
  /** The fee of the chosen payment method, and whether it is added. */
  readonly convenienceFee?: number;
  readonly showConvenienceFee?: boolean;
}

export type SplitData = ReturnType<typeof getSplitData>;

/** The extras of a trip, booked or chosen. */
export interface Extras {
  readonly seats: SelectedSeatTable;
  readonly addons: SelectedSsrTable;
  readonly hotMealsAddons: LegSsrTable;
  readonly adjacentSeats: AdjacentSeatTable;
  readonly insuranceFeePaid: number;
  readonly combos: BundlePaxMap;
}

const hasSelections = (choices: SplitChoices): choices is SplitChoices & Selections =>
  Boolean(choices.selectedSeats && choices.selectedSSRs && choices.selectedSSRsHotMeals);

/** A combo's price is in the fees already: they ask nothing for its seat and its meal. */
const readBooked = (booking: Booking): Extras => ({
  seats: getSeatDataFromBookingObject(booking),
  addons: applyJourneyFees(booking, getAddonsFromBookings(booking)),
  hotMealsAddons: {},
  adjacentSeats: getAdjSeatDataFromBooking(booking),
  insuranceFeePaid: getInsuranceTotal(booking),
  combos: {},
});

/** The choice holds over what the booking says, once its travellers and its price are known. Paid insurance stays. */
function getInsuranceFee(booking: Booking, bookedFee: number, insurance: InsuranceChoice | undefined) {
  if (!insurance) return bookedFee;
  if (!insurance.opt) return 0;
  if (isInsurancePaid(booking) || insurance.totalPax === 0) return bookedFee;
  const fee = getAddonsInsuranceTotal(booking, booking.flags.isInternational.booking, insurance);
  return fee === 0 && insurance.eligiblePax > 0 ? bookedFee : fee;
}

const readChosen = (booking: Booking, booked: Extras, choices: SplitChoices): Extras => ({
  ...booked,
  ...(hasSelections(choices) && {
    seats: choices.selectedSeats,
    addons: applyJourneyFees(booking, choices.selectedSSRs),
    hotMealsAddons: choices.selectedSSRsHotMeals,
    combos: choices.seatMealComboAddonSegments ?? {},
  }),
  adjacentSeats: choices.emptyAdjacentSeatsMap ?? booked.adjacentSeats,
  insuranceFeePaid: getInsuranceFee(booking, booked.insuranceFeePaid, choices.selectedInsurance),
});

/** Paid ones stay paid, whoever gives them up. */
const priceOfAdjacentSeats = ({ journeys }: Booking, seats: AdjacentSeatTable) =>
  sum(
    journeys
      .flatMap(({ journeyKey }) => Object.values(seats[journeyKey] ?? {}))
      .map(({ isPaid, totalAmount }) => (isPaid ? 0 : totalAmount)),
  );

const priceOfExtras = (booking: Booking, extras: Extras) =>
  priceOfSeats(booking, extras.seats, extras.combos) +
  priceOfAddons(booking, extras.addons, extras.combos) +
  priceOfLegAddons(booking, extras.hotMealsAddons, extras.combos) +
  priceOfAdjacentSeats(booking, extras.adjacentSeats) +
  extras.insuranceFeePaid;

/** What the passengers pay under some fee codes; "CHG" stands for "CHGFEE" too. */
export const priceOfFees = ({ passengers }: Booking, codes: readonly string[]) =>
  sum(
    feesOf(passengers)
      .filter(({ code }) => codes.some((start) => code?.startsWith(start)))
      .map(({ serviceCharges }) => netAmount(serviceCharges)),
  );

/**
 * The money of a booking. The backend's totals hold for all that is booked; what is chosen now changes them by what it
 * costs more or less than what is booked of it.
 */
export function getSplitData(booking: Booking, choices: SplitChoices = {}) {
  const { convenienceFee = 0, showConvenienceFee = true } = choices;
  const { totalAmount, balanceDue } = booking.breakdown;
  const booked = readBooked(booking);
  const chosen = readChosen(booking, booked, choices);
  const newFee = showConvenienceFee ? convenienceFee : 0;
  const difference = priceOfExtras(booking, chosen) - priceOfExtras(booking, booked) + newFee;
  const fareLockFee = priceOfFees(booking, FARE_HOLD_FEE_CODES);
  const isHoldFee = fareLockFee > 0 && isHoldUnpaid(booking);

  return {
    ...splitPayments(booking.payments),
    booked,
    chosen,
    convenienceAmountPaid: priceOfFees(booking, booking.convenienceFeeCodes) + newFee,
    totalAmount: roundToCents(totalAmount + difference),
    fareLockFee,
    /** Below 0 when money goes back. */
    amountToPay: isHoldFee ? fareLockFee : roundToCents(balanceDue + difference),
    /** It pays for the hold alone. */
    isHoldFee,
  };
}
