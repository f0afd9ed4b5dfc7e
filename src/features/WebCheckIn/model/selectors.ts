import type { AppState } from '#/features/App/model/appState';
import { initialState } from './reducer';

export const selectCheckin = ({ checkin = initialState }: AppState) => checkin;
