import { THEME } from './storageKeys';

export const theme: string = localStorage.getItem(THEME) ?? 'ZV';
