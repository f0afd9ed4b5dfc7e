/** Starts what can wait once nothing else is left to do. */
export const whenIdle = (start: () => void, _quiet?: number) => void requestIdleCallback(start);
