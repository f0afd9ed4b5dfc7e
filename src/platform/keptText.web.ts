/** A text about this tab's history, which outlives a reload. */
export const keptText = (key: string) => ({
  read() {
    try {
      return sessionStorage.getItem(key) ?? '';
    } catch {
      return '';
    }
  },
  write(text: string) {
    try {
      sessionStorage.setItem(key, text);
    } catch {
      // A browser that keeps nothing begins anew after a reload.
    }
  },
});
