declare global {
  /** The tag manager's list; it reads what is there when it loads, and whatever is pushed later. */
  var dataLayer: unknown[] | undefined;
}

export const pushToDataLayer = (entry: Readonly<Record<string, unknown>>) => {
  globalThis.dataLayer ??= [];
  globalThis.dataLayer.push(entry);
};
