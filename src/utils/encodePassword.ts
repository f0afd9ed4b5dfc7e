/** In Base64, as the backend expects it: a byte for each letter, where that is enough. */
export function encodePassword(password: string) {
  const isShort = [...password].every((letter) => letter.charCodeAt(0) < 256);
  return btoa(isShort ? password : String.fromCharCode(...new TextEncoder().encode(password)));
}
