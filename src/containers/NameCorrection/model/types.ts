export type NameCorrectionState = Readonly<Record<never, never>>;
