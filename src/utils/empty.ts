/** Stands in the store for a record that is not there yet. */
export const EMPTY: Readonly<Record<never, never>> = Object.freeze({});
