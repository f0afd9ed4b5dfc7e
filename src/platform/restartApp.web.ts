/** Loads the home page afresh; the page left behind gets no place in the history. */
export const restartApp = () => window.location.replace('/');

export const reloadPage: (() => void) | undefined = () => window.location.reload();
