import { randomBytes } from 'node:crypto';
import { join } from 'node:path';
import { readIfThere, writeWhole } from './data';
import { StartError } from './startError';

export interface Secrets {
  /** Signs tokens and download addresses. */
  signing: string;
  /** The app enciphers the password of a new account with it. */
  crypto: string;
}

/** Made at the first start; they never leave the data folder but for what a build needs. */
export function openSecrets(folder: string): Secrets {
  const path = join(folder, 'secrets.json');
  const text = readIfThere(path);
  if (text === undefined) {
    const secrets = { signing: randomBytes(32).toString('hex'), crypto: randomBytes(32).toString('hex') };
    writeWhole(path, JSON.stringify(secrets));
    return secrets;
  }
  try {
    return JSON.parse(text);
  } catch {
    throw new StartError(`${path} is damaged; remove it to get new secrets (everybody signs in again).`);
  }
}
