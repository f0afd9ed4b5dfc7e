import type { AppState } from '#/containers/App/model/appState';
import { initialState } from './reducer';

export const selectCheckin = ({ checkin = initialState }: AppState) => checkin;
