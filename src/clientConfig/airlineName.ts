/** On its own, for pages that need nothing else of the client configuration. */
export const airlineName = 'Velora';
