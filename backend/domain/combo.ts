import { mealsForCombo } from '#/utils/booking/selectionPrices';
import { SEAT_MEAL_COMBO_SSR_KEY_BACKEND } from '#/utils/booking/ssrCodes';
import type { Reservation, SoldSsr } from './reservation';

/** A Seat + Meal Combo pays for the seat, whichever of them was sold first, and for one meal on each leg. */
export const holdsCombo = ({ ssrs }: Reservation, passengerKey: string, segmentKey = '') =>
  ssrs.some(
    (ssr) =>
      ssr.ssrCode === SEAT_MEAL_COMBO_SSR_KEY_BACKEND &&
      ssr.passengerKey === passengerKey &&
      ssr.segmentKeys.includes(segmentKey),
  );

const isPaidMeal = ({ legKey, amount }: SoldSsr) => !!legKey && amount > 0;

/**
 * A combo keeps to the meal that it pays for. Else it takes the cheapest of its own ones that are not committed yet, and
 * until there is one, of all others.
 */
function findComboMeal({ ssrs, modifiedDate }: Reservation, passengerKey: string, legKey?: string) {
  const meals = ssrs.filter((ssr) => isPaidMeal(ssr) && ssr.passengerKey === passengerKey && ssr.legKey === legKey);
  const isNew = ({ createdDate }: SoldSsr) => createdDate > modifiedDate;
  const candidates = mealsForCombo(meals.filter(isNew));
  return (
    meals.find((meal) => meal.isComboMeal && (!isNew(meal) || candidates.includes(meal))) ??
    candidates.toSorted((one, other) => one.amount - other.amount)[0]
  );
}

export const chooseComboMeals = (reservation: Reservation): Reservation => ({
  ...reservation,
  ssrs: reservation.ssrs.map((ssr) => {
    const { passengerKey, segmentKeys, legKey } = ssr;
    if (!isPaidMeal(ssr)) return ssr;
    const isInCombo = holdsCombo(reservation, passengerKey, segmentKeys[0]);
    return { ...ssr, isComboMeal: isInCombo && findComboMeal(reservation, passengerKey, legKey) === ssr };
  }),
});
