import type { AppState } from '#/containers/App/model/appState';
import { initialState } from './reducer';

export const selectNameCorrection = ({ nameCorrection = initialState }: AppState) => nameCorrection;
