/** Phones have no tag manager. */
export const pushToDataLayer = (_entry: Readonly<Record<string, unknown>>) => {};
