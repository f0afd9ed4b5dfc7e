/** In Base64, as the backend expects it. `btoa` alone refuses letters beyond Western European ones. */
export const encodePassword = (password: string) => btoa(String.fromCharCode(...new TextEncoder().encode(password)));
