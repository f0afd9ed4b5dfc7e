import type { AddonsState } from './types';

const initialState: AddonsState = { insuranceTermsAndConditions: false, emptyAdjacentSeats: {} };

export const addOnsReducer = (state: AddonsState = initialState) => state;
