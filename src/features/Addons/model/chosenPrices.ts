import type { SsrsByType } from '#/types/addons';
import type { ByKey } from '#/types/byKey';
import type { SplitChoices } from '#/utils/booking/splitData';
import { MEAL_SSR_KEY } from '#/utils/booking/ssrCodes';
import { getFareBreakUp } from '#/utils/fareBreakUp';
import { mapValues } from '#/utils/mapValues';
import type { LoadedAddons } from './types';

const mealsOf = (passengers: ByKey<SsrsByType> | undefined, passengerKey: string) =>
  passengers?.[passengerKey]?.[MEAL_SSR_KEY] ?? [];

/**
 * A combo pays for one meal, be it chosen on the combo's card or among all others. So the meals of its passengers are
 * priced together, on the first leg of the flight, where the booking keeps them too.
 */
function joinComboMeals({ selectedSSRs, selectedSSRsLegLevel, seatMealComboAddonSegments }: LoadedAddons) {
  if (Object.keys(seatMealComboAddonSegments).length === 0) {
    return { selectedSSRs, selectedSSRsHotMeals: selectedSSRsLegLevel };
  }
  const isInCombo = (segmentKey: string, passengerKey: string) =>
    seatMealComboAddonSegments[segmentKey]?.includes(passengerKey);

  return {
    selectedSSRs: mapValues(selectedSSRs, (segments) =>
      mapValues(segments, (passengers, segmentKey) =>
        mapValues(passengers, (ssrs, passengerKey) =>
          isInCombo(segmentKey, passengerKey) ? { ...ssrs, [MEAL_SSR_KEY]: [] } : ssrs,
        ),
      ),
    ),
    selectedSSRsHotMeals: mapValues(selectedSSRsLegLevel, (segments, journeyKey) =>
      mapValues(segments, (legs, segmentKey) => {
        const [firstLeg] = Object.keys(legs);
        const onFlight = selectedSSRs[journeyKey]?.[segmentKey];
        return mapValues(legs, (passengers, legKey) =>
          mapValues(passengers, (ssrs, passengerKey) =>
            legKey === firstLeg && isInCombo(segmentKey, passengerKey)
              ? { ...ssrs, [MEAL_SSR_KEY]: [...mealsOf(passengers, passengerKey), ...mealsOf(onFlight, passengerKey)] }
              : ssrs,
          ),
        );
      }),
    ),
  };
}

/** What the trip's price is made of while add-ons are being chosen. */
export const chosenPrices = (addons: LoadedAddons): SplitChoices => ({
  ...joinComboMeals(addons),
  selectedSeats: addons.selectedSeats,
  selectedInsurance: addons.insurance,
  seatMealComboAddonSegments: addons.seatMealComboAddonSegments,
  emptyAdjacentSeatsMap: addons.emptyAdjacentSeats,
});

/** Below 0 when money is owed to the traveller. */
export const amountToPay = (addons: LoadedAddons) =>
  getFareBreakUp(addons.currentBooking, chosenPrices(addons)).amountToPay;
