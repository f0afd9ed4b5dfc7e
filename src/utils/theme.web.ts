import { THEME } from './storageKeys';

function storedTheme() {
  try {
    return localStorage.getItem(THEME);
  } catch {
    return null; // the visitor allows no storage
  }
}

export const theme = storedTheme() ?? 'ZV';
