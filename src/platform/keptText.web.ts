/** A text about this tab's history, which outlives a reload. */
export const keptText = (key: string) => ({
  read: () => sessionStorage.getItem(key) ?? '',
  write: (text: string) => sessionStorage.setItem(key, text),
});
