/** Opens an address beside the app, and tells whether the browser let it. */
export async function openWindow(address: string) {
  // With "noopener" the browser wouldn't tell.
  const page = window.open(address, '_blank');
  if (page) page.opener = null;
  return page !== null;
}
