// Phones have no focus to give back.
export const rememberOpener = () => undefined;
export const focusOpener = () => undefined;
