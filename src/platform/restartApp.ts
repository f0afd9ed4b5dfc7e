import { reloadAppAsync } from 'expo';

/** Begins anew, as if the app had just been opened. */
export const restartApp = () => void reloadAppAsync();
