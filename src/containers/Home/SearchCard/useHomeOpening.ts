/** What the flight search does whenever the traveller comes to the home screen, but not after its sub-screens. */
export function useHomeOpening() {}
