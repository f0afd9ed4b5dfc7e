/** Where the backend answers; the stand-in does on this computer. */
export const apiUrl = process.env.EXPO_PUBLIC_API_URL ?? 'http://localhost:5173';
