/** Only browsers are told apart this way. */
export const loadFingerprint = () => {};
