/** Pages without encryption have no clipboard of their own: there the text is selected in a field and copied from it. */
function copyFromField(text: string) {
  const field = document.createElement('textarea');
  field.value = text;
  field.style.cssText = 'position: fixed; opacity: 0;';
  const pressed = document.activeElement;
  // An open dialog lets nothing outside of it be selected.
  (pressed?.parentElement ?? document.body).append(field);
  field.select();
  const isCopied = document.execCommand('copy');
  field.remove();
  if (pressed instanceof HTMLElement) pressed.focus({ preventScroll: true });
  if (!isCopied) throw new Error('The browser does not copy');
}

/** Fails when the browser refuses. */
export async function copyText(text: string) {
  if (window.isSecureContext) await navigator.clipboard.writeText(text);
  else copyFromField(text);
}
