import { createDecipheriv, createHash } from 'node:crypto';
import { encryptWithPassPhrase } from '../passPhraseEncryption';

const passPhrase = '01234567-89ab-cdef-0123-456789abcdef';

/** What OpenSSL does with a pass phrase, one MD5 round. */
function decrypt(encrypted: string) {
  const message = Buffer.from(encrypted, 'base64');
  const salt = message.subarray(8, 16);
  let derived = Buffer.alloc(0);
  let digest = Buffer.alloc(0);
  while (derived.length < 48) {
    digest = createHash('md5').update(digest).update(passPhrase).update(salt).digest();
    derived = Buffer.concat([derived, digest]);
  }
  const decipher = createDecipheriv('aes-256-cbc', derived.subarray(0, 32), derived.subarray(32));
  return {
    header: message.subarray(0, 8).toString(),
    text: decipher.update(message.subarray(16)) + decipher.final('utf8'),
  };
}

it('can be decrypted with the pass phrase and never looks the same twice', () => {
  const text = '{"userToken":null,"authToken":"tökén"}';
  const encrypted = [encryptWithPassPhrase(text, passPhrase), encryptWithPassPhrase(text, passPhrase)];

  expect(encrypted[0]).not.toBe(encrypted[1]);
  expect(encrypted.map(decrypt)).toEqual([
    { header: 'Salted__', text },
    { header: 'Salted__', text },
  ]);
});
