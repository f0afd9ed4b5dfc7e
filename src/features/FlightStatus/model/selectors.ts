import type { AppState } from '#/features/App/model/appState';
import { initialState } from './reducer';

export const selectFlightStatus = ({ 'flight-status': state = initialState }: AppState) => state;
