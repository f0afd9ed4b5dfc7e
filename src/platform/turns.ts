/** A phone has no other tabs. */
export const takeTurn = async () => () => {};
