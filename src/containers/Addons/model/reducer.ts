import type { AddonsState } from './types';

const initialState: AddonsState = { insuranceTermsAndConditions: false };

export const addOnsReducer = (state: AddonsState = initialState) => state;
