/** A phone's history ends with the app. */
export const keptText = (_key: string) => ({ read: () => '', write: (_text: string) => {} });
