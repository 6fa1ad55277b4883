import { cbc } from '@noble/ciphers/aes.js';
import { bytesToUtf8, concatBytes, utf8ToBytes } from '@noble/ciphers/utils.js';
import { md5 } from '@noble/hashes/legacy.js';
import { random } from '@/platform/random';

// The format of `openssl enc -aes-256-cbc -md md5 -base64 -A`, which the services read.
const MARK = utf8ToBytes('Salted__');
const SALT_LENGTH = 8;

function cipherFor(passphrase: string, salt: Uint8Array) {
  const secret = concatBytes(utf8ToBytes(passphrase), salt);
  const first = md5(secret);
  const second = md5(concatBytes(first, secret));
  const vector = md5(concatBytes(second, secret));
  return cbc(concatBytes(first, second), vector);
}

export function encryptCypher(text: string, passphrase: string): string {
  const salt = random.bytes(SALT_LENGTH);
  const enciphered = cipherFor(passphrase, salt).encrypt(utf8ToBytes(text));
  return btoa(String.fromCharCode(...concatBytes(MARK, salt, enciphered)));
}

/** Throws when the passphrase is another one. */
export function decryptCypher(cipherText: string, passphrase: string): string {
  const bytes = Uint8Array.from(atob(cipherText), (character) => character.charCodeAt(0));
  const start = MARK.length + SALT_LENGTH;
  const salt = bytes.subarray(MARK.length, start);
  return bytesToUtf8(cipherFor(passphrase, salt).decrypt(bytes.subarray(start)));
}
