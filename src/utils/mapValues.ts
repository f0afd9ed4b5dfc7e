import type { ByKey } from '#/types/byKey';

/** The same keys with changed values. */
export const mapValues = <T, R>(record: ByKey<T>, change: (value: T, key: string) => R): ByKey<R> =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, change(value, key)]));
