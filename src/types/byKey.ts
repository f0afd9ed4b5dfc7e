export type ByKey<T> = Readonly<Record<string, T>>;
