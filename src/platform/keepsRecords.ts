/** Phones always keep what the app stores. */
export const keepsRecords = () => true;
