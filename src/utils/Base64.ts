const ALPHABET = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/';

/** Texts of one byte a character, as Base64 and back. */
export const Base64 = {
  btoa(text = '') {
    let encoded = '';
    for (let index = 0; index < text.length; index += 3) {
      const bytes = [0, 1, 2].map((place) => text.charCodeAt(index + place) || 0);
      if (bytes.some((byte) => byte > 255)) {
        throw new Error("'btoa' failed: The string to be encoded contains characters outside of the Latin1 range.");
      }
      const bits = bytes.reduce((before, byte) => (before << 8) | byte, 0);
      encoded += [18, 12, 6, 0].map((shift) => ALPHABET.charAt((bits >> shift) & 63)).join('');
    }
    const padding = (3 - (text.length % 3)) % 3;
    return encoded.slice(0, encoded.length - padding) + '='.repeat(padding);
  },

  atob(encoded = '') {
    const letters = encoded.replace(/=+$/, '');
    if (letters.length % 4 === 1) {
      throw new Error("'atob' failed: The string to be decoded is not correctly encoded.");
    }
    let text = '';
    let bits = 0;
    let bitCount = 0;
    for (const letter of letters) {
      const value = ALPHABET.indexOf(letter);
      if (value < 0) continue;
      bits = ((bits << 6) | value) & 0xffff;
      bitCount += 6;
      if (bitCount < 8) continue;
      bitCount -= 8;
      text += String.fromCharCode((bits >> bitCount) & 255);
    }
    return text;
  },
};
