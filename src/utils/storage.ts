import { credentialStorage, deviceStorage, encryptedStorage, tabStorage } from '#/platform/deviceStorage';
import { DAY } from './durations';
import { type StorageKey, storedRecords } from './storageKeys';

interface NewEntry<Key> {
  readonly key: Key;
  /** Anything that JSON can hold. */
  readonly data: unknown;
  /** Milliseconds from now. */
  readonly expires?: number;
}

interface Entry<T> {
  readonly rawData: T;
  readonly expires: number;
}

const START_UP_PATIENCE = 100;

const places = {
  device: deviceStorage,
  tab: tabStorage,
  encryptedInTab: encryptedStorage,
  credentials: credentialStorage,
};

const isListed = (key: string): key is keyof typeof storedRecords => key in storedRecords;

const placeOf = (key: string) => (isListed(key) ? places[storedRecords[key].place] : deviceStorage);

interface Change {
  /** Null while the entry is being removed. */
  readonly text: string | null;
  readonly written: Promise<void>;
}

/** The latest change of each key whose writing goes on: a reader sees it already. */
const changes = new Map<string, Change>();

async function write(key: string, text: string | null) {
  const place = placeOf(key);
  const earlier = changes.get(key)?.written.catch(() => undefined);
  const written = Promise.resolve(earlier).then(() =>
    text === null ? place.removeItem(key) : place.setItem(key, text),
  );
  const change = { text, written };
  changes.set(key, change);
  try {
    await written;
  } finally {
    if (changes.get(key) === change) changes.delete(key);
  }
}

async function load<T>(key: string): Promise<T> {
  const change = changes.get(key);
  const text = change ? change.text : await placeOf(key).getItem(key);
  const entry: Entry<T> | null = text ? JSON.parse(text) : null;
  if (!entry || !(entry.expires > Date.now())) throw new Error(`Nothing stored under "${key}"`);
  return entry.rawData;
}

interface Records<Key extends string> {
  readonly save: (entry: NewEntry<Key>) => Promise<void>;
  /** Fails when the entry is missing or has expired. */
  readonly load: <T>(key: Key) => Promise<T>;
  /** For the start of the app, which must not wait on a slow device: null after 100 ms. */
  readonly loadInTime: <T>(key: Key) => Promise<T | null>;
  readonly remove: (key: Key) => Promise<void>;
}

/** For the workshop, whose keys no page of the app reads. */
export const unlistedRecords: Records<string> = {
  save: ({ key, data, expires = DAY }) => write(key, JSON.stringify({ rawData: data, expires: Date.now() + expires })),
  load,
  loadInTime: (key) =>
    Promise.race([load<never>(key), new Promise<null>((resolve) => setTimeout(resolve, START_UP_PATIENCE, null))]),
  remove: (key) => write(key, null),
};

/** Records on the device, each with an expiry. */
export const storage: Records<StorageKey> = unlistedRecords;
