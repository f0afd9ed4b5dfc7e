import { decrypt, encrypt } from './encryption.web';

/** The browser's local storage: texts without an expiry. */
export const deviceStorage = {
  getItem: async (key: string) => localStorage.getItem(key),
  setItem: async (key: string, text: string) => localStorage.setItem(key, text),
  removeItem: async (key: string) => localStorage.removeItem(key),
};

/** Holds what signs a member in. */
export const credentialStorage = deviceStorage;

/** Holds what must never lie on the device in the clear. */
export const encryptedStorage: typeof deviceStorage = {
  getItem: async (key) => {
    const text = localStorage.getItem(key);
    return text === null ? null : decrypt(text);
  },
  setItem: async (key, text) => localStorage.setItem(key, await encrypt(text)),
  removeItem: deviceStorage.removeItem,
};
