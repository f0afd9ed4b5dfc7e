/** The backend answers a web page under the page's own origin. */
export const apiUrl: string = '';

/** An address that other sites can lead to. */
export const wholeAddress = (address: string) => new URL(address, window.location.href).href;
