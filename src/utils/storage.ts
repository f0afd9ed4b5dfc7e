import { credentialStorage, deviceStorage, encryptedStorage, tabStorage } from '#/platform/deviceStorage';
import { DAY } from './durations';
import {
  CHECKIN_PARAMS,
  CHOSEN,
  COMMITTED,
  CREDIT,
  GIFT_CARDS,
  HIDDEN_PRICES,
  INSURANCE_OPTED,
  INSURED_TRAVELLERS,
  POINTS,
  PROMO_CODE,
  TOKEN_LOCAL_STORAGE_KEY,
  TYPED_ENTRIES,
  USER_DETAILS,
} from './storageKeys';

interface NewEntry {
  readonly key: string;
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

const places: Readonly<Record<string, typeof deviceStorage>> = {
  [TOKEN_LOCAL_STORAGE_KEY]: credentialStorage,
  [USER_DETAILS]: credentialStorage,
  [GIFT_CARDS]: encryptedStorage,
  [CHECKIN_PARAMS]: tabStorage,
  [TYPED_ENTRIES]: tabStorage,
  [HIDDEN_PRICES]: tabStorage,
  [INSURANCE_OPTED]: tabStorage,
  [INSURED_TRAVELLERS]: tabStorage,
  [COMMITTED]: tabStorage,
  [CHOSEN]: tabStorage,
  [CREDIT]: tabStorage,
  [POINTS]: tabStorage,
  [PROMO_CODE]: tabStorage,
};

const placeOf = (key: string) => places[key] ?? deviceStorage;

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

/** Records on the device, each with an expiry. */
export const storage = {
  save: ({ key, data, expires = DAY }: NewEntry) =>
    write(key, JSON.stringify({ rawData: data, expires: Date.now() + expires })),

  /** Fails when the entry is missing or has expired. */
  load,

  /** For the start of the app, which must not wait on a slow device: null after 100 ms. */
  loadInTime: <T>(key: string): Promise<T | null> =>
    Promise.race([load<T>(key), new Promise<null>((resolve) => setTimeout(resolve, START_UP_PATIENCE, null))]),

  remove: (key: string) => write(key, null),
};
