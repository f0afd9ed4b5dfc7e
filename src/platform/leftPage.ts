/** Only browsers show a page again as it was left. */
export const reloadWhenShownAgain = () => () => undefined;
