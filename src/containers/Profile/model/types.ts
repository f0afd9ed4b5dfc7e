/**
 * An object without known keys: the profile's slice declares no values.
 */
export type ProfileState = Readonly<Record<never, never>>;
