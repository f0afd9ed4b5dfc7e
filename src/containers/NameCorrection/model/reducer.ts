import type { NameCorrectionState } from './types';

const initialState: NameCorrectionState = {};

export const nameCorrectionReducer = (state: NameCorrectionState = initialState) => state;
