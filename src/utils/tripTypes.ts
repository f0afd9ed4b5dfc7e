export const ONE_WAY_TRIP = '1';
export const TWO_WAY_TRIP = '2';

/** The date that the calendar edits. */
export const ONWARD_JOURNEY = 'app/App/ONWARD_JOURNEY';
export const RETURN_JOURNEY = 'app/App/RETURN_JOURNEY';
