import { watchOtherTabs } from './otherTabs.web';

const KEY = 'lastRequest';

let ownTime = 0;

/** A browser that keeps nothing knows this tab alone. */
function sharedTime() {
  try {
    return Number(localStorage.getItem(KEY)) || 0;
  } catch {
    return 0;
  }
}

/** When the session was last used: all tabs share it. */
export const lastRequest = {
  note() {
    ownTime = Date.now();
    try {
      localStorage.setItem(KEY, String(ownTime));
    } catch {
      // The other tabs go by their own requests.
    }
  },
  time: () => Math.max(ownTime, sharedTime()),
  watchOtherTabs: (listener: () => void) => watchOtherTabs(KEY, listener),
};
