/**
 * An object type without named keys, so no property can be read from it.
 */
export type SearchState = Readonly<Record<never, never>>;
