import type { PrePaymentState } from './types';

const initialState: PrePaymentState = {};

export const bookingPageReducer = (state: PrePaymentState = initialState) => state;
