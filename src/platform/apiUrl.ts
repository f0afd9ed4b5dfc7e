/** Where the backend answers; the stand-in does on this computer. */
export const apiUrl = process.env.EXPO_PUBLIC_API_URL ?? 'http://localhost:5173';

/** An address that other sites can lead to. */
export const wholeAddress = (address: string) => address;
