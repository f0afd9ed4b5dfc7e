export type HomeState = Readonly<Record<never, never>>;
