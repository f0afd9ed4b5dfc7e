export type TripsState = Readonly<Record<never, never>>;
