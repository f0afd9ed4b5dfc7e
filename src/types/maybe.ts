/** A record that may be missing: its fields can be read only after a test. */
export type Maybe<T> = T | { readonly [K in keyof T]?: undefined };
