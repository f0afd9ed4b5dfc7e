import { getRandomValues, randomUUID } from 'expo-crypto';

// The phones' runtime has no secure random values of its own.
if (!globalThis.crypto) Object.assign(globalThis, { crypto: { getRandomValues, randomUUID } });
