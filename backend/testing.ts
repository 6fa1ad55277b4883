import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import type { Socket } from 'node:net';
import { join } from 'node:path';
import type { Session } from '../app/platform/cloud/types';
import type { Account } from './accounts';
import { buildConfig } from './buildConfig';
import type { Waits } from './context';
import type { Fault } from './faults';
import type { NewMember } from './members';
import { openSecrets } from './secrets';
import { testFolders } from './testFolders';

/** Resolves with the process and its address when it answers; rejects with what it said when it does not start. */
function run(options: string[], log: string[]): Promise<[ChildProcess, url: string]> {
  const child = spawn(process.execPath, ['--import', 'tsx', 'backend/main.ts', '--test', ...options], {
    cwd: join(__dirname, '..'),
    // The channel ends with this process, however that dies, and the backend with the channel.
    stdio: ['ignore', 'pipe', 'pipe', 'ipc'],
  });
  let said = '';
  return new Promise((resolve, reject) => {
    for (const output of [child.stdout, child.stderr] as Socket[]) {
      output.on('data', (chunk) => {
        said += chunk;
        log.push(String(chunk));
        const url = said.match(/ready at (\S+)\n/)?.[1];
        if (url) resolve([child, url]);
      });
      output.unref();
    }
    child.on('exit', () => reject(new Error(`The backend did not start: ${said}`)));
  });
}

export type TestBackend = Awaited<ReturnType<typeof startBackend>>;

/**
 * A backend of one's own: a process on a free port with an empty data folder. The app's code in this process
 * talks to it at once, where there is a window.
 */
export async function startBackend({ demo = false } = {}) {
  const folder = mkdtempSync(testFolders);
  const log: string[] = [];
  const start = (port: string) => run(['--port', port, '--data', folder, ...(demo ? ['--demo'] : [])], log);

  let [child, url] = await start('0');
  const config = buildConfig({
    origin: url,
    variant: 'debug',
    test: true,
    cryptoSecret: openSecrets(folder).crypto,
  });
  if (globalThis.window) window.FOTELLA_CONFIG = config;

  async function ask<T>(
    method: string,
    path: string,
    body?: BodyInit,
    type = 'application/json',
  ): Promise<T> {
    const answer = await fetch(`${url}/test/${path.split('/').map(encodeURIComponent).join('/')}`, {
      method,
      body,
      headers: { 'Content-Type': type },
    });
    if (!answer.ok) throw new Error(`${method} ${path}: ${await answer.text()}`);
    return answer.json();
  }

  /** Ends the process and keeps its data: with "SIGKILL" what it has written by then. */
  async function halt(signal?: NodeJS.Signals): Promise<void> {
    if (child.exitCode !== null || child.signalCode !== null) return;
    child.kill(signal);
    await once(child, 'exit');
  }

  /** A new member without an account, and requests in their name below the backend's address. */
  async function guest() {
    const signIn = async (way: string, body?: object): Promise<Session> => {
      const answer = await fetch(`${url}/cloud/auth/${way}`, { method: 'POST', body: JSON.stringify(body) });
      return answer.json();
    };
    const { uid, refreshToken } = await signIn('anonymous');
    const request = async (method: string, path: string, body?: unknown) => {
      // The clock may have moved since the last one.
      const { idToken } = await signIn('refresh', { refreshToken });
      const headers = { Authorization: `Bearer ${idToken}` };
      const reply = await fetch(`${url}/${path}`, { method, headers, body: JSON.stringify(body) });
      const text = await reply.text();
      return { status: reply.status, data: reply.ok ? JSON.parse(text) : text };
    };
    return { uid, request };
  }

  return {
    url,
    guest,
    /** What the page is told by this backend. */
    config,
    /** Everything it printed, links of sent mails among it. */
    log: () => log.join(''),
    halt,
    /** The same address and data, also after `halt`. */
    async restart() {
      await halt();
      [child] = await start(new URL(url).port);
    },
    async stop() {
      await halt();
      rmSync(folder, { recursive: true, force: true });
    },
    fault: (fault: Fault) => ask('POST', 'faults', JSON.stringify(fault)),
    setWaits: (waits: Partial<Waits>) => ask('POST', 'waits', JSON.stringify(waits)),
    addMember: (member: NewMember) => ask<Account>('POST', 'members', JSON.stringify(member)),
    /** "tree/<path>" or "tables/<name>". */
    read: <T>(path: string) => ask<T>('GET', path),
    /** "tree/<path>", "documents/<collection>/<id>" or "tables/<name>/<id>". */
    write: (path: string, value: unknown) => ask('PUT', path, JSON.stringify(value)),
    putFile: (path: string, bytes: BodyInit, type = 'image/jpeg') => ask('PUT', `files/${path}`, bytes, type),
  };
}
