/** A browser keeps its page below the status bar. */
export const StatusBarArea = () => null;
