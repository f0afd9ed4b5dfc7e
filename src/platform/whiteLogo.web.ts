const splash = document.querySelector<HTMLImageElement>('#splash img');

/** The page itself holds it, for its splash screen: nothing has to wait for a file. */
export const whiteLogo = { uri: splash?.src ?? '' };
