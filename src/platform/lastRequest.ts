let time = 0;

/** When the session was last used. */
export const lastRequest = {
  note: () => {
    time = Date.now();
  },
  time: () => time,
  /** A phone has no other tabs. */
  watchOtherTabs: (_listener: () => void) => () => undefined,
};
