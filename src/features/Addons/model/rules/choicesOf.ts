import type { AddonsState } from '../types';

/** What the traveller has chosen, and what the booking held then: the difference is still to be sent. */
export const choicesOf = (addons: AddonsState) => ({
  storedSSRs: addons.storedSSRs,
  storedSeats: addons.storedSeats,
  emptyAdjacentSeatsApi: addons.emptyAdjacentSeatsApi,
  selectedSSRs: addons.selectedSSRs,
  selectedSSRsLegLevel: addons.selectedSSRsLegLevel,
  selectedSeats: addons.selectedSeats,
  emptyAdjacentSeats: addons.emptyAdjacentSeats,
  emptySeatFareData: addons.emptySeatFareData,
  mealsBeforeTarlaMax: addons.mealsBeforeTarlaMax,
  tarlaMaxAddonSegments: addons.tarlaMaxAddonSegments,
  tarlaMaxAddonPax: addons.tarlaMaxAddonPax,
  seatMealComboAddonSegments: addons.seatMealComboAddonSegments,
  tarlaPlusComboAddonSegments: addons.tarlaPlusComboAddonSegments,
  isAutoCheckInOptionSelected: addons.isAutoCheckInOptionSelected,
  isZeroCancellationTnCChecked: addons.isZeroCancellationTnCChecked,
});

export type Choices = ReturnType<typeof choicesOf>;
