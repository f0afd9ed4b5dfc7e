import type { FareBreakUpChoices } from '#/utils/fareBreakUp';
import type { LoadedAddons } from './types';

/** What the trip's price is made of while add-ons are being chosen. */
export const chosenPrices = (addons: LoadedAddons): FareBreakUpChoices => ({
  selectedSeats: addons.selectedSeats,
  selectedSSRs: addons.selectedSSRs,
  selectedSSRsHotMeals: addons.selectedSSRsLegLevel,
  selectedInsurance: addons.insurance,
  seatMealComboAddonSegments: addons.seatMealComboAddonSegments,
  emptyAdjacentSeats: addons.emptyAdjacentSeatsTotal,
  emptyAdjacentSeatsMap: addons.emptyAdjacentSeats,
});
