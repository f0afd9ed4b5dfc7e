export type CheckinState = Readonly<Record<never, never>>;
