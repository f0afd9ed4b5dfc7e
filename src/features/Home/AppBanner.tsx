/** Phones have the app already. */
export const AppBanner = () => null;
