import type { ByKey } from '#/types/byKey';
import { mapValues } from '#/utils/mapValues';

/** Gives what arrived with all its fields, or throws `UNREADABLE`: then it lacks what nothing can stand in for. */
export type Reader<T> = (received: unknown) => T;

/** An answer came, but not one to go by. Like a failure of the backend, it leaves open what was done. */
export const UNREADABLE = { status: 502, statusText: 'The answer can not be read' };

/** The reader of a field, the fields of a record in it, or what stands in for it. */
type Field<T> = Reader<T> | (T extends readonly unknown[] ? T : T extends object ? Fields<T> : T);

type Always<T> = { [K in keyof T]-?: undefined extends T[K] ? never : K }[keyof T];

/** Names all fields but those that may be missing. */
export type Fields<T> = { readonly [K in Always<T>]: Field<T[K]> } & { readonly [K in keyof T]?: Field<T[K]> };

const isMissing = (received: unknown) => received === undefined || received === null || received === '';

export function needed<T>(received: unknown): T {
  if (isMissing(received)) throw UNREADABLE;
  return received as T;
}

/** For a null that says something. */
export const asSent = <T>(received: unknown) => received as T;

function readerOf(field: unknown): Reader<unknown> {
  if (typeof field === 'function') return (received) => field(received);
  if (typeof field === 'object' && field !== null && !Array.isArray(field)) return record(field);
  return (received) => received ?? field;
}

/** The same without any field that is null. */
export function withoutNulls<T>(received: T): T;
export function withoutNulls(received: unknown): unknown {
  if (Array.isArray(received)) return received.map((item) => withoutNulls(item));
  if (typeof received !== 'object' || received === null) return received;
  const given = Object.entries(received).filter(([, value]) => value !== null);
  return Object.fromEntries(given.map(([key, value]) => [key, withoutNulls(value)]));
}

/** A field that is null counts as missing, unless its own reader keeps it. */
export function record<T extends object>(fields: Fields<T>): Reader<T> {
  const readers = Object.entries(fields).map(([key, field]) => [key, readerOf(field)] as const);
  return (received) => {
    const given = tableIn(received);
    const whole: Record<string, unknown> = {};
    // Entries and spreads take three times as long, and a search has 200 journeys.
    for (const key of Object.keys(given)) if (given[key] !== null && !(key in fields)) whole[key] = given[key];
    for (const [key, read] of readers) {
      const value = read(given[key]);
      if (value !== undefined) whole[key] = value;
    }
    return whole as T;
  };
}

/** For a record that need not be there. */
export const or =
  <T, None>(none: None, read: Reader<T>): Reader<T | None> =>
  (received) =>
    isMissing(received) ? none : read(received);

const listIn = (received: unknown): readonly unknown[] => (Array.isArray(received) ? received : []);

export const listOf =
  <T>(read: Reader<T>): Reader<readonly T[]> =>
  (received) =>
    listIn(received).map((item) => read(item));

export const oneOrMore =
  <T>(read: Reader<T>): Reader<readonly T[]> =>
  (received) =>
    listIn(received).length > 0 ? listOf(read)(received) : needed(null);

/** Nothing, where it can't be read. */
function attempt<T>(read: Reader<T>, received: unknown): readonly T[] {
  try {
    return [read(received)];
  } catch {
    return [];
  }
}

export const ifReadable =
  <T>(read: Reader<T>): Reader<T | undefined> =>
  (received) =>
    attempt(read, received)[0];

/** Leaves out what can't be read. */
export const readableOf =
  <T>(read: Reader<T>): Reader<readonly T[]> =>
  (received) =>
    listIn(received).flatMap((item) => attempt(read, item));

const tableIn = (received: unknown) => ({ ...(received as ByKey<unknown> | null | undefined) });

export const byKey =
  <T>(read: Reader<T>): Reader<ByKey<T>> =>
  (received) =>
    mapValues(tableIn(received), (value) => read(value));

/** Leaves out what can't be read. */
export const readableByKey =
  <T>(read: Reader<T>): Reader<ByKey<T>> =>
  (received) =>
    Object.fromEntries(
      Object.entries(tableIn(received)).flatMap(([key, value]) => attempt(read, value).map((item) => [key, item])),
    );
