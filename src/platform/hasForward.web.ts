/**
 * Lets `backForGood` push the address again, which drops the pages ahead.
 */
export const hasForward = true;
