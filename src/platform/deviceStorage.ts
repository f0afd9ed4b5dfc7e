import AsyncStorage from '@react-native-async-storage/async-storage';
import { deleteItemAsync, getItem, setItemAsync } from 'expo-secure-store';

/** The device's own key-value storage: texts without an expiry. */
export const deviceStorage = {
  getItem: (key: string) => AsyncStorage.getItem(key),
  setItem: (key: string, text: string) => AsyncStorage.setItem(key, text),
  removeItem: (key: string) => AsyncStorage.removeItem(key),
};

/** A phone has one page, where a browser has tabs. */
export const tabStorage = deviceStorage;

/** Holds what signs a member in. */
export const credentialStorage: typeof deviceStorage = {
  getItem: async (key) => getItem(key), // the asynchronous read does not answer while the app starts
  setItem: setItemAsync,
  removeItem: deleteItemAsync,
};

/** Holds what must never lie on the device in the clear. */
export const encryptedStorage = credentialStorage;
