import { createDecipheriv, createHash, randomBytes, scrypt, timingSafeEqual } from 'node:crypto';
import { promisify } from 'node:util';

export const SHORTEST_PASSWORD = 6;

const derive = promisify(scrypt) as (password: string, salt: Buffer, length: number) => Promise<Buffer>;

export async function hashPassword(password: string): Promise<string> {
  const salt = randomBytes(16);
  return `${salt.toString('hex')}:${(await derive(password, salt, 32)).toString('hex')}`;
}

export async function isPassword(password: string, hashed: string): Promise<boolean> {
  const [salt = '', hash = ''] = hashed.split(':');
  return timingSafeEqual(await derive(password, Buffer.from(salt, 'hex'), 32), Buffer.from(hash, 'hex'));
}

/**
 * What `openssl enc -aes-256-cbc -md md5` enciphered: the form in which the app sends a new password. Empty for
 * anything else.
 */
export function decipher(cipherText: string, passphrase: string): string {
  const bytes = Buffer.from(cipherText, 'base64');
  const salt = bytes.subarray(8, 16);
  const md5 = (earlier: string | Buffer) =>
    createHash('md5').update(earlier).update(passphrase).update(salt).digest();
  const first = md5('');
  const second = md5(first);
  const decipherer = createDecipheriv('aes-256-cbc', Buffer.concat([first, second]), md5(second));
  try {
    return Buffer.concat([decipherer.update(bytes.subarray(16)), decipherer.final()]).toString();
  } catch {
    return '';
  }
}
