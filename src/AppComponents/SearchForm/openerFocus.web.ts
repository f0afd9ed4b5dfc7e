let opener = '';

/** Keeps in mind which control opens another page in place of its own. */
export const rememberOpener = () => {
  opener = document.activeElement?.id ?? '';
};

/** Whoever uses the keyboard goes on where the other page was opened. */
export const focusOpener = () => {
  document.getElementById(opener)?.focus({ preventScroll: true });
  opener = '';
};
