import type { AppState } from '#/containers/App/model/appState';

export const makeSelectEmptyAdjacentSeats = () => (state: AppState) => state.addons.emptyAdjacentSeats;
