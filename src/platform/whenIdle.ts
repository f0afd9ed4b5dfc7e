/** Starts what can wait once nothing else is left to do. */
export const whenIdle = (start: () => void) => void requestIdleCallback(start);
