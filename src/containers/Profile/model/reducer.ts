/*
 * Answers each action with the state it was given, which at first is an empty object.
 */
import type { ProfileState } from './types';

const initialState: ProfileState = {};

export const ProfilePageReduce = (state: ProfileState = initialState) => state;
