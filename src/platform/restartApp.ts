import { reloadAppAsync } from 'expo';

/** Begins anew, as if the app had just been opened. Tells whether it can. */
export async function restartApp() {
  await reloadAppAsync();
  return true;
}

/** Only a browser has a page that can be loaded once more. */
export const reloadPage: (() => Promise<boolean>) | undefined = undefined;
