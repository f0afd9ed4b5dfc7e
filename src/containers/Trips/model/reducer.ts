import type { TripsState } from './types';

const initialState: TripsState = {};

export const tripsReducer = (state: TripsState = initialState) => state;
