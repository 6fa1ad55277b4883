// The same app with fast refresh: the page comes from the bundler, everything else from the local backend.
import { createServer } from 'node:net';
import { install, quietExpo, run } from './prepare.mjs';

/** The page looks for its backend at this port. */
const BACKEND = '4000';
const PAGE = '8081';

const isTaken = (port) =>
  new Promise((resolve) => {
    const probe = createServer()
      .once('error', () => resolve(true))
      .listen(port, () => probe.close(() => resolve(false)));
  });

for (const port of [BACKEND, PAGE]) {
  if (await isTaken(port)) {
    console.error(`Port ${port} is taken, and npm run dev needs it: end the program that uses it.`);
    process.exit(1);
  }
}

await install();
const end = new AbortController();
const show = { show: true, signal: end.signal };
// Neither is of use without the other.
const { code } = await Promise.race([
  run('node', ['--import', 'tsx', 'backend/main.ts', '--port', BACKEND], {
    ...show,
    env: { FOTELLA_VARIANT: 'debug', ...process.env },
  }),
  run('node_modules/.bin/expo', ['start', '--web', '--port', PAGE], {
    ...show,
    env: { ...quietExpo, CI: '' },
  }),
]);
end.abort();
process.exit(code);
