import type { BundlePaxMap, InsuranceState, LegSsrTable, SelectedSeatTable, SelectedSsrTable } from '#/types/addons';
import type { Booking, PassengerTypeCode, Segment } from '#/types/booking';
import { mapValues } from '#/utils/mapValues';
import { roundToCents } from './charges';
import { getBaseFare, getTaxFare } from './fares';
import { getAddonsInsuranceTotal } from './insurance';
import { tabulateSegments } from './segments';
import { applyJourneyFees, priceOfAddons, priceOfFares, priceOfLegAddons, priceOfSeats } from './selectionPrices';
import { getAddonsFromBookings } from './soldAddons';
import { getSeatDataFromBookingObject } from './soldSeats';
import { getInfantTotal, splitFees } from './splitFees';
import { splitPayments } from './splitPayments';

interface Selections {
  readonly selectedSeats: SelectedSeatTable;
  readonly selectedSSRs: SelectedSsrTable;
  readonly selectedSSRsHotMeals: LegSsrTable;
}

/** What the traveller has chosen so far. Without all three selections the booking's own totals hold. */
export interface SplitChoices extends Partial<Selections> {
  readonly selectedInsurance?: InsuranceState;
  /** The passengers of the seat and meal combo. */
  readonly seatMealComboAddonSegments?: BundlePaxMap;
  /** The price of the empty seats blocked beside passengers. */
  readonly emptyAdjacentSeats?: number;
  /** The fee of the chosen payment method, and whether it is added. */
  readonly convenienceFee?: number;
  readonly showConvenienceFee?: boolean;
}

export type SplitData = ReturnType<typeof getSplitData>;

const hasSelections = (choices: SplitChoices): choices is SplitChoices & Selections =>
  Boolean(choices.selectedSeats && choices.selectedSSRs && choices.selectedSSRsHotMeals);

function countPassengers({ passengers }: Booking) {
  const types = Object.values(passengers).map(({ passengerTypeCode }) => passengerTypeCode);
  const count = (type: PassengerTypeCode) => types.filter((candidate) => candidate === type).length;
  return { noOfPassengers: count('ADT'), noOfChilds: count('CHD'), noOfSrCitizens: count('SNCT') };
}

function splitFare({ fares: [fare] }: Segment, { noOfChilds, noOfSrCitizens }: ReturnType<typeof countPassengers>) {
  const chargesOf = (type: PassengerTypeCode) =>
    fare?.passengerFares.find(({ passengerType }) => passengerType === type)?.serviceCharges;
  const [adult, child, senior] = [chargesOf('ADT'), chargesOf('CHD'), chargesOf('SNCT')];
  return {
    baseFare: getBaseFare(adult),
    taxes: getTaxFare(adult),
    ...(noOfChilds > 0 && { baseFareCHD: getBaseFare(child), taxesCHD: getTaxFare(child) }),
    ...(noOfSrCitizens > 0 && { baseFareSNCT: getBaseFare(senior), taxesSNCT: getTaxFare(senior) }),
  };
}

/** The choice holds over what the booking says, except that a booked insurance keeps its price. */
function getInsuranceFee(booking: Booking, bookedFee: number, insurance: InsuranceState | undefined) {
  if (!insurance) return bookedFee;
  if (!insurance.opt) return 0;
  return bookedFee || getAddonsInsuranceTotal(booking, booking.flags.isInternational.booking, insurance);
}

const NO_HOT_MEALS: LegSsrTable = {};

type Fees = ReturnType<typeof splitFees> & { readonly infantTotalAmount: number };

function priceSelections(booking: Booking, choices: SplitChoices & Selections, fees: Fees, amountPaid: number) {
  const { selectedSeats, selectedSSRsHotMeals, seatMealComboAddonSegments: combos = {} } = choices;
  const addons = applyJourneyFees(booking, choices.selectedSSRs);
  const totalAmount =
    priceOfFares(booking) +
    priceOfSeats(booking, selectedSeats, combos) +
    priceOfAddons(booking, addons, combos) +
    priceOfLegAddons(booking, selectedSSRsHotMeals, combos) +
    fees.emptyAdjucentSeats +
    fees.insuranceFeePaid +
    fees.nameChangeFee +
    fees.modificationFeePaid +
    fees.infantTotalAmount +
    fees.convenienceAmountPaid +
    fees.fareLockFee;

  return {
    seats: selectedSeats,
    addons,
    hotMealsAddons: selectedSSRsHotMeals,
    totalAmount: roundToCents(totalAmount),
    modificationCharges: roundToCents(totalAmount - fees.rvadFee),
    amountToPay: roundToCents(totalAmount + fees.cancellationFee + fees.otherCharges - amountPaid - fees.rvadFee),
  };
}

function readTotals(booking: Booking, convenienceFee: number) {
  const { totalAmount, balanceDue } = booking.breakdown;
  return {
    seats: getSeatDataFromBookingObject(booking),
    addons: applyJourneyFees(booking, getAddonsFromBookings(booking)),
    hotMealsAddons: NO_HOT_MEALS,
    totalAmount,
    modificationCharges: totalAmount,
    amountToPay: roundToCents(balanceDue + convenienceFee),
  };
}

/** A fare held without names is paid by its hold fee alone. */
const isHoldUnpaid = ({ recordLocator, payments }: Booking, fareLockFee: number) =>
  fareLockFee > 0 && recordLocator === null && payments.every(({ code }) => code !== 'FL');

/** The money of a booking, by what it is for and how it was paid. */
export function getSplitData(booking: Booking, choices: SplitChoices = {}) {
  const { emptyAdjacentSeats, selectedInsurance, showConvenienceFee = true } = choices;
  const convenienceFee = showConvenienceFee ? (choices.convenienceFee ?? 0) : 0;
  const counts = countPassengers(booking);
  const amountPaid = roundToCents(booking.breakdown.totalAmount - booking.breakdown.authorizedBalanceDue);

  const booked = splitFees(booking);
  const fees = {
    ...booked,
    emptyAdjucentSeats: emptyAdjacentSeats || booked.emptyAdjucentSeats,
    insuranceFeePaid: getInsuranceFee(booking, booked.insuranceFeePaid, selectedInsurance),
    infantTotalAmount: getInfantTotal(booking),
  };
  const totals = hasSelections(choices)
    ? priceSelections(booking, choices, fees, amountPaid)
    : readTotals(booking, convenienceFee);

  return {
    ...counts,
    ...fees,
    ...splitPayments(booking.payments),
    ...totals,
    journeys: tabulateSegments(booking, (segment) => splitFare(segment, counts)),
    infantCharges: mapValues(booking.passengers, ({ infant }) => infant?.fees),
    amountPaid,
    amountToPay: isHoldUnpaid(booking, fees.fareLockFee) ? fees.fareLockFee : totals.amountToPay,
    convenienceAmountPaid: fees.convenienceAmountPaid + convenienceFee,
  };
}
