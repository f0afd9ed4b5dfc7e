/** Listens to what other tabs write on the device under a key, until the returned function is called. */
export function watchOtherTabs(key: string, listener: () => void) {
  const hear = (event: StorageEvent) => event.key === key && listener();
  window.addEventListener('storage', hear);
  return () => window.removeEventListener('storage', hear);
}
