/** Phones lead back only. */
export const hasForward = false;
