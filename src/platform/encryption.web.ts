/**
 * Encrypts and decrypts texts with one AES-GCM key, which is made on first use and kept in
 * IndexedDB. Both directions get it through the same remembered promise, and both rely on one
 * layout: base64 of the IV followed by the ciphertext.
 */
const CIPHER = 'AES-GCM';
const IV_LENGTH = 12;

const answerOf = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

function openKeyStore() {
  const request = indexedDB.open('velora-keys', 1);
  request.onupgradeneeded = () => request.result.createObjectStore('keys');
  return answerOf(request);
}

/** The browser keeps the key and lets nobody read it, this app included. */
async function loadKey(): Promise<CryptoKey> {
  const database = await openKeyStore();
  const keys = (mode: IDBTransactionMode) => database.transaction('keys', mode).objectStore('keys');
  const readKey = () => answerOf<CryptoKey | undefined>(keys('readonly').get('storage'));
  const stored = await readKey();
  if (stored) return stored;
  const key = await crypto.subtle.generateKey({ name: CIPHER, length: 256 }, false, ['encrypt', 'decrypt']);
  await answerOf(keys('readwrite').add(key, 'storage')).catch(() => undefined); // another tab's key may stand there by now
  // Tabs that start together must end up with the same key, so the stored one wins over the one
  // just made.
  return (await readKey()) ?? key;
}

let loadedKey: Promise<CryptoKey> | undefined;

function getKey() {
  // Keeping the promise, not the key, lets calls made during loading share one load.
  loadedKey ??= loadKey();
  return loadedKey;
}

export async function encrypt(text: string) {
  // AES-GCM needs a new IV for each text under the same key.
  const iv = crypto.getRandomValues(new Uint8Array(IV_LENGTH));
  const secret = await crypto.subtle.encrypt({ name: CIPHER, iv }, await getKey(), new TextEncoder().encode(text));
  // A text of 5 bytes becomes 12 + 5 + 16 (the tag) = 33 bytes, thus 44 letters.
  return btoa(String.fromCharCode(...iv, ...new Uint8Array(secret)));
}

export async function decrypt(text: string) {
  const bytes = Uint8Array.from(atob(text), (letter) => letter.charCodeAt(0));
  const iv = bytes.subarray(0, IV_LENGTH);
  const plain = await crypto.subtle.decrypt({ name: CIPHER, iv }, await getKey(), bytes.subarray(IV_LENGTH));
  return new TextDecoder().decode(plain);
}
