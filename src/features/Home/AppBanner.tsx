/** Phones have the app already. */
export const AppBanner = (_: { hide: () => void }) => null;
