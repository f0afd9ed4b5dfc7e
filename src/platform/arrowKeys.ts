/** Phones have no keys to walk with. */
export const arrowKeys = (_columns = 1) => ({});
