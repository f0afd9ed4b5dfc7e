/**
 * Phones skip the measuring that browsers need and count as drawing flags.
 */
export const canDrawFlags = true;
