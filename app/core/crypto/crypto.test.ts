import { encryptMD5 } from './digest';
import { decryptCypher, encryptCypher } from './passphraseCipher';

test.each([
  // printf '%s' 'pâss wörd €1' | openssl enc -aes-256-cbc -md md5 -base64 -A -k 'correct horse'
  ['U2FsdGVkX19w8xoi0wV/kPP/Y0z4DhQQ3mZBfCvGSwV5zsjcK5f2KEsiz8q00xiC', 'correct horse', 'pâss wörd €1'],
  ['U2FsdGVkX19prBOQKGXcjnqe//qPdpm3nFTOGAEDZbw=', 'k', ''],
])('reads what openssl wrote: %s', (cipherText, passphrase, text) => {
  expect(decryptCypher(cipherText, passphrase)).toBe(text);
});

test('the same text is never written twice alike, and both can be read', () => {
  const texts = [encryptCypher('pâss wörd €1', 'k'), encryptCypher('pâss wörd €1', 'k')];
  expect(texts[0]).not.toBe(texts[1]);
  expect(texts.map((text) => decryptCypher(text, 'k'))).toEqual(['pâss wörd €1', 'pâss wörd €1']);
});

test('digests the text’s UTF-8 bytes', () => {
  expect(encryptMD5('é')).toBe('66ddcd97cfdeabb2f6fb8a999b4bc76f');
});
