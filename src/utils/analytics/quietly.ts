/** Analytics must never break a screen. */
export function quietly(report: () => void) {
  try {
    report();
  } catch {}
}
