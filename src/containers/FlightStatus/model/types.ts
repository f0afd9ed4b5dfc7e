/**
 * An object type without known keys, so nothing can be read from it.
 */
export type FlightStatusState = Readonly<Record<never, never>>;
