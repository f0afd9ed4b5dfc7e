export type BookingPageState = Readonly<Record<never, never>>;
