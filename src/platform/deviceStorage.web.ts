import { decrypt, encrypt } from './encryption.web';

const textsIn = (find: () => Storage) => ({
  getItem: async (key: string) => find().getItem(key),
  setItem: async (key: string, text: string) => find().setItem(key, text),
  removeItem: async (key: string) => find().removeItem(key),
});

/** The browser's local storage: texts without an expiry. */
export const deviceStorage = textsIn(() => localStorage);

/** Holds what signs a member in. */
export const credentialStorage = deviceStorage;

/** Holds what one tab is doing; another tab may be doing something else. */
export const tabStorage = textsIn(() => sessionStorage);

/** The same for what must never lie on the device in the clear. */
export const encryptedStorage: typeof deviceStorage = {
  getItem: async (key) => {
    const text = await tabStorage.getItem(key);
    return text === null ? null : decrypt(text);
  },
  setItem: async (key, text) => tabStorage.setItem(key, await encrypt(text)),
  removeItem: tabStorage.removeItem,
};
