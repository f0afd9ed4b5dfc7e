/*
 * Sums up what a booking's add-ons cost and how many there are, from the passenger totals in its
 * breakdown. The charges of a group are picked by code, then tallied into a price and a count for
 * each kind.
 */
import type { Booking, ChargeTotals, ServiceCharge } from '#/types/booking';
import { sum, totalWithTaxes } from './charges';
import { excessBaggagesCode, extraPieceBaggagesCode, mealsCode } from './codeLists';
import { INSURANCE_FEE_KEY } from './feeCodes';
import { PREVO_SSR_KEY_BACKEND, SEAT_MEAL_COMBO_SSR_KEY_BACKEND, TARLA_ASSURANCE_SSR_KEY_BACKEND } from './ssrCodes';

type IsOfKind = (code: string) => boolean;

/**
 * A missing group gives an empty list, and so a price and count of 0. Charges without a code are
 * dropped first, as the tests of kind call string methods on it.
 */
const chargesOf = (group: ChargeTotals | undefined, isOfKind: IsOfKind) =>
  (group?.charges ?? []).filter(({ code }) => code !== null && isOfKind(code));

const tally = (charges: readonly ServiceCharge[]) => ({
  price: sum(charges.map(({ amount }) => amount)),
  count: charges.length,
});

/**
 * Free items are left out of the count too: charges of 300 and 0 give a price of 300 and a count
 * of 1.
 */
const tallyPaid = (group: ChargeTotals | undefined, isOfKind: IsOfKind) =>
  tally(chargesOf(group, isOfKind).filter(({ amount }) => amount > 0));

/** Price and number of the add-ons by kind. Drinks count as meals. */
export function getAddonsCharges({ breakdown: { passengerTotals } }: Booking) {
  const { seats, services, specialServices } = passengerTotals;
  const seat = tallyPaid(seats, (code) => code.includes('SFB'));
  const insurance = tallyPaid(services, (code) => code === INSURANCE_FEE_KEY);
  const meal = tallyPaid(specialServices, (code) => mealsCode.includes(code));
  const excessBaggage = tallyPaid(specialServices, (code) => excessBaggagesCode.includes(code));
  const additionalBag = tallyPaid(specialServices, (code) => extraPieceBaggagesCode.includes(code));
  const assurance = tallyPaid(specialServices, (code) => code.includes(TARLA_ASSURANCE_SSR_KEY_BACKEND));
  const prevo = tallyPaid(specialServices, (code) => code.includes(PREVO_SSR_KEY_BACKEND));
  // Unlike the other kinds, a combo also counts when its charge is 0.
  const seatAndMeal = tally(chargesOf(specialServices, (code) => code === SEAT_MEAL_COMBO_SSR_KEY_BACKEND));

  // The total takes whole groups with their taxes, so it can exceed the sum of the prices below.
  return {
    totalAddonsPrice: totalWithTaxes(seats) + totalWithTaxes(services) + totalWithTaxes(specialServices),
    seatsPrice: seat.price,
    seatsCount: seat.count,
    mealsPrice: meal.price,
    mealsCount: meal.count,
    barItemsPrice: 0,
    barItemsCount: 0,
    excessBaggagePrice: excessBaggage.price,
    excessBaggageCount: excessBaggage.count,
    additionalBagPrice: additionalBag.price,
    additionalBagCount: additionalBag.count,
    tarlaAssurancePrice: assurance.price,
    tarlaAssuranceCount: assurance.count,
    travelInsurancePrice: insurance.price,
    travelInsuranceCount: insurance.count,
    prevoPrice: prevo.price,
    prevoCount: prevo.count,
    seatAndMealPrice: seatAndMeal.price,
    seatAndMealCount: seatAndMeal.count,
  };
}
