/** The backend answers a web page under the page's own origin. */
export const apiUrl: string = '';
