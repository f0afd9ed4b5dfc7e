/** The codes of passenger fees that are not the code of the add-on they price. */
export const SEAT_FEE_CODES: readonly string[] = ['SFQ4', 'SFBO'];
export const ADJACENT_SEAT_FEE_CODE = 'EXSF';
export const ZERO_CANCELLATION_FEE_KEY = 'ZXSF';
export const ZERO_CANCELLATION_INTL_FEE_KEY = 'ZISF';
export const TARLA_CREDIT_FEE_KEY = 'CRSF';
export const INSURANCE_FEE_KEY = 'INSR';
/** The fare held with names, and without. */
export const FARE_HOLD_FEE_CODES: readonly string[] = ['HOSF', 'HWSF'];

/** Payments other than money: voucher, club points, wallet cash, credit shell, gift card, fare lock. */
export const ALTERNATIVE_PAYMENT_METHODS: readonly string[] = ['VO', 'TL', 'TM', 'CF', 'GC', 'FL', 'AG'];
