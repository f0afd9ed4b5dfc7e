/*
 * Derives the union of all actions from their creators' return types.
 */
import type * as actions from './actions';

export type AppAction = ReturnType<(typeof actions)[keyof typeof actions]>;
