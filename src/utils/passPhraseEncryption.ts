import { cbc } from '@noble/ciphers/aes.js';
import { concatBytes, randomBytes, utf8ToBytes } from '@noble/ciphers/utils.js';
import { md5 } from '@noble/hashes/legacy.js';

/** AES-256-CBC in OpenSSL's pass-phrase form. */
export function passPhraseCipher(passPhrase: string, salt: Uint8Array) {
  const secret = concatBytes(utf8ToBytes(passPhrase), salt);
  const first = md5(secret);
  const second = md5(concatBytes(first, secret));
  const vector = md5(concatBytes(second, secret));
  return cbc(concatBytes(first, second), vector);
}

/** Under a new salt each time: what the loyalty club's pages decrypt. */
export function encryptWithPassPhrase(text: string, passPhrase: string) {
  const salt = randomBytes(8);
  const cipherText = passPhraseCipher(passPhrase, salt).encrypt(utf8ToBytes(text));
  const message = concatBytes(utf8ToBytes('Salted__'), salt, cipherText);
  return btoa(Array.from(message, (byte) => String.fromCharCode(byte)).join(''));
}
