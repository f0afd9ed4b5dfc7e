/** Fails when the browser refuses, as it does on pages without encryption. */
export async function copyText(text: string) {
  await navigator.clipboard.writeText(text);
}
