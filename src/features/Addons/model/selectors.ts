import type { AppState } from '#/features/App/model/appState';
import type { AddonsState, LoadedAddons } from './types';

export const selectAddons = (state: AppState) => state.addons;

export const isLoaded = (addons: AddonsState): addons is LoadedAddons => addons.currentBooking.journeys !== undefined;

/** Null until there is a booking. */
export const selectLoadedAddons = ({ addons }: AppState) => (isLoaded(addons) ? addons : null);
