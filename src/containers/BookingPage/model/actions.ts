import * as types from './constants';

export const resetCurrentBooking = () => ({ type: types.RESET_CURRENT_BOOKING }) as const;
