/*
 * Keeps the flight status state at its empty initial object, whatever the action.
 */
import type { FlightStatusState } from './types';

const initialState: FlightStatusState = {};

export const flightStatusReducer = (state: FlightStatusState = initialState) => state;
