import { createHash } from 'node:crypto';
import { once } from 'node:events';
import { realpathSync, rmSync } from 'node:fs';
import { connect, createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { StartError } from './startError';

/** What the holder of the lock says about itself; undefined when nobody holds it. */
const askHolder = (address: string) =>
  new Promise<string | undefined>((resolve) => {
    let answer = '';
    connect(address)
      .on('data', (chunk) => {
        answer += chunk;
      })
      .on('end', () => resolve(answer))
      .on('error', () => resolve(undefined));
  });

/**
 * Two processes on one data folder would overwrite each other. The lock is a local socket and not a file with
 * a process id: it is gone with its process, however that ended.
 */
export async function lockFolder(folder: string) {
  const name = createHash('sha256').update(realpathSync(folder)).digest('hex').slice(0, 16);
  const address = join(tmpdir(), `fotella-${name}.sock`);
  const holder = await askHolder(address);
  if (holder !== undefined) {
    throw new StartError(`fotella is already running on the data in ${folder}${holder && `, at ${holder}`}.`);
  }
  rmSync(address, { force: true });
  const lock = { url: '' };
  const server = createServer((socket) => socket.end(lock.url)).listen(address);
  await once(server, 'listening');
  server.unref();
  process.on('exit', () => rmSync(address, { force: true }));
  return lock;
}
