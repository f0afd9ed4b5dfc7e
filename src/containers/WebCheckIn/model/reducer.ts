import type { CheckinState } from './types';

const initialState: CheckinState = {};

export const webCheckinReducer = (state: CheckinState = initialState) => state;
