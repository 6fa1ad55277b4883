import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { root } from '../prepare.mjs';

/** A local backend of its own, with an empty store, that hands out the page of a folder. */
export async function serve(folder = 'dist/web', options = []) {
  const data = mkdtempSync(join(tmpdir(), 'fotella-test-'));
  const backend = spawn(
    'node',
    ['--import', 'tsx', 'backend/main.ts', '--port', '0', '--data', data, ...options],
    {
      cwd: root,
      env: { ...process.env, FOTELLA_PAGE: folder },
      stdio: ['ignore', 'pipe', 'inherit', 'ipc'],
    },
  );
  let said = '';
  for await (const chunk of backend.stdout) {
    said += chunk;
    const url = said.match(/ready at (\S+)/)?.[1];
    if (url) {
      return {
        url,
        async stop() {
          backend.kill();
          await once(backend, 'exit');
          rmSync(data, { recursive: true, force: true });
        },
      };
    }
  }
  throw new Error(`The backend did not start: ${said}`);
}
