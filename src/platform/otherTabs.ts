/** A phone has no other tabs. */
export const watchOtherTabs = (_key: string, _listener: () => void) => () => undefined;
