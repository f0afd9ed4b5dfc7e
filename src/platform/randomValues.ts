import { getRandomValues, randomUUID } from 'expo-crypto';

// The phones' runtime has no secure random values of its own.
globalThis.crypto ??= { getRandomValues, randomUUID } as Crypto;
