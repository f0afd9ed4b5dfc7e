import type { HomeState } from './types';

const initialState: HomeState = {};

export const homeReducer = (state: HomeState = initialState) => state;
