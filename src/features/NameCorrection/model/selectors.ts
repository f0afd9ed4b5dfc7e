import type { AppState } from '#/features/App/model/appState';
import { initialState } from './reducer';

export const selectNameCorrection = ({ nameCorrection = initialState }: AppState) => nameCorrection;
