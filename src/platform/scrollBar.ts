/** A phone's scroll bars show only while something scrolls, and take no room. */
export const scrollBarWidth = 0;
