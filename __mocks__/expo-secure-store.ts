const items = new Map<string, string>();

export const getItem = (key: string) => items.get(key) ?? null;

export async function setItemAsync(key: string, text: string) {
  items.set(key, text);
}

export async function deleteItemAsync(key: string) {
  items.delete(key);
}
