export type PrePaymentState = Readonly<Record<never, never>>;
