/**
 * A browser may show the page as it was left when somebody comes back from another site. It is loaded
 * anew instead, until the returned function is called.
 */
export function reloadWhenShownAgain() {
  const reload = ({ persisted }: PageTransitionEvent) => persisted && window.location.reload();
  window.addEventListener('pageshow', reload);
  return () => window.removeEventListener('pageshow', reload);
}
