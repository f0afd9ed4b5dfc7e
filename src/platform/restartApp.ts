import { reloadAppAsync } from 'expo';

/** Begins anew, as if the app had just been opened. */
export const restartApp = () => void reloadAppAsync();

/** Only a browser has a page that can be loaded once more. */
export const reloadPage: (() => void) | undefined = undefined;

/** For code that a browser could not load; a phone has it all. */
export const reloadIfReachable = async () => undefined;
