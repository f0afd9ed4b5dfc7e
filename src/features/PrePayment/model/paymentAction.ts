/*
 * Gathers what both modules' action creators return into one union, which grows with them.
 */
import type * as actions from './actions';
import type * as benefitActions from './benefits/actions';

type Creators = typeof actions & typeof benefitActions;

export type PaymentAction = ReturnType<Creators[keyof Creators]>;
