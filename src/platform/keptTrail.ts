/** A phone's history ends with the app. */
export const keptTrail = { read: () => '', write: (_: string) => {} };
