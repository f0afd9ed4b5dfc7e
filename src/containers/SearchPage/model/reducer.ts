/*
 * Returns the state it is given, whatever the action, starting from an empty object.
 */
import type { SearchState } from './types';

const initialState: SearchState = {};

export const searchReducer = (state: SearchState = initialState) => state;
