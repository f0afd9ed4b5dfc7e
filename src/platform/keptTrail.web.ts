const KEY = 'trail';

/** Where this tab has been. Its history outlives a reload. */
export const keptTrail = {
  read: () => sessionStorage.getItem(KEY) ?? '',
  write: (text: string) => sessionStorage.setItem(KEY, text),
};
