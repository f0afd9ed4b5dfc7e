import { getSpecailAssistSSRKeys } from '#/utils/booking/specialAssistance';
import { areAllPaxAddedSpecailAssistSeat } from '../rules/specialAssistance';
import type { AddonsFlow, LoadedAddons } from '../types';

/** Whoever needs help on board must have a seat of their choice. */
export const isSpecialAssistanceSeatMissing = (addons: LoadedAddons, addonsFlow: AddonsFlow) =>
  getSpecailAssistSSRKeys(addons.currentBooking) && !areAllPaxAddedSpecailAssistSeat(addons, addonsFlow);
