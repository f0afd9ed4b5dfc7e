/**
 * Whoever comes back from another site may see the page as it was left, with whatever went on there. It is loaded
 * anew instead, until the returned function is called.
 */
export function reloadWhenShownAgain() {
  const reload = ({ persisted }: PageTransitionEvent) => persisted && window.location.reload();
  window.addEventListener('pageshow', reload);
  return () => window.removeEventListener('pageshow', reload);
}
