import { type ChildProcess, execFile, spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as delay } from 'node:timers/promises';
import { buildConfig } from './buildConfig';
import { testFolders } from './testFolders';

const main = ['--import', 'tsx', join(__dirname, 'main.ts')];

let folder: string;
let running: ChildProcess[] = [];

beforeEach(() => {
  folder = mkdtempSync(testFolders);
});
afterEach(async () => {
  for (const child of running) if (child.kill()) await once(child, 'exit');
  running = [];
  rmSync(folder, { recursive: true, force: true });
});

/** Starts as a person does, without the options of tests. */
function launch() {
  const child = spawn(process.execPath, [...main, '--port', '0', '--data', folder]);
  running.push(child);
  return child;
}

/** Resolves with the address. */
async function start(): Promise<string> {
  const [line] = await once(launch().stdout, 'data');
  return String(line).match(/^fotella is ready at (http:\S+)\n$/)?.[1] ?? '';
}

const fail = (args: string[], env = {}) =>
  new Promise<{ code: unknown; output: string }>((resolve) => {
    // One that starts after all would outlive the test.
    const options = { env: { ...process.env, ...env }, timeout: 45_000 };
    execFile(process.execPath, [...main, ...args], options, (error, out, err) =>
      resolve({ code: error?.code, output: out + err }),
    );
  });

const signIn = async (url: string) => {
  const body = JSON.stringify({ email: 'demo@fotella.test', password: 'photos4ever' });
  return (await fetch(`${url}/cloud/auth/password`, { method: 'POST', body })).json();
};

test('what keeps it from starting is said in one sentence, and no data is lost', async () => {
  const url = await start();
  const damaged = join(folder, 'damaged');
  const dataFile = join(damaged, 'data.json');
  mkdirSync(damaged);
  writeFileSync(dataFile, '{"accounts": {"cut off');
  const elsewhere = ['--data', join(folder, 'elsewhere')];

  const cases: [string[], RegExp, object?][] = [
    [[...elsewhere, '--port', new URL(url).port], /^Port \d+ is taken/],
    [['--data', folder, '--port', '0'], new RegExp(`^fotella is already running .* at ${url}`)],
    [['--data', damaged, '--port', '0'], /data\.json is damaged/],
    [['--data', '/dev/null/x', '--port', '0'], /cannot be used/],
    [elsewhere, /^FOTELLA_VARIANT is "beta"/, { FOTELLA_VARIANT: 'beta' }],
    [['--port', 'abc'], /^--port takes a number/],
    [['--prot', '1'], /--prot/],
  ];
  await Promise.all(
    cases.map(async ([args, sentence, env]) => {
      const { code, output } = await fail(args, env);
      expect(output).toMatch(sentence);
      expect(output).toMatch(/^.+\n$/);
      expect(code).toBe(1);
    }),
  );
  expect(readFileSync(dataFile, 'utf8')).toBe('{"accounts": {"cut off');
  expect((await signIn(url)).email).toBe('demo@fotella.test');
});

test('after a stop in the middle of the first start the demo member is there whole', async () => {
  const written = () => readdirSync(folder, { recursive: true }).join();
  for (const moment of [/secrets\.json/, /files\/\d|data\.json/]) {
    const child = launch();
    while (!moment.test(written())) await new Promise((resolve) => setTimeout(resolve, 1));
    child.kill('SIGKILL');
    await once(child, 'exit');
  }
  const url = await start();
  const { uid, idToken } = await signIn(url);
  const headers = { authorization: `Bearer ${idToken}` };
  const sets = await (await fetch(`${url}/api/pictureOrders/${uid}`, { headers })).json();
  expect(sets).toHaveLength(5);
});

test('members, photos, sessions and secrets outlive a process that is killed', async () => {
  const first = await start();
  const before = await signIn(first);
  const headers = { authorization: `Bearer ${before.idToken}` };
  const photo = `user/${before.uid}/userpictures/1.txt`;
  const put = (body: string) =>
    fetch(`${first}/cloud/files/content/${photo}`, { method: 'PUT', headers, body });
  await put('old');
  while (!readFileSync(join(folder, 'data.json'), 'utf8').includes(photo)) await delay(20);
  await put('new');
  running[0]?.kill('SIGKILL');

  const url = await start();
  const info = await (await fetch(`${url}/cloud/files/info/${photo}`, { headers })).json();
  expect(await (await fetch(info.url)).text()).toMatch(/^(old|new)$/);
  const body = JSON.stringify({ refreshToken: before.refreshToken });
  const renewed = await (await fetch(`${url}/cloud/auth/refresh`, { method: 'POST', body })).json();
  expect(renewed.uid).toBe(before.uid);
  for (const name of ['data.json', 'secrets.json'])
    expect(statSync(join(folder, name)).mode & 0o777).toBe(0o600);
});

test('the page is told the addresses that it was asked at, and no test has a way in', async () => {
  const url = await start();
  const script = await (await fetch(`${url}/config.js`)).text();
  const config = JSON.parse(script.replace('window.FOTELLA_CONFIG = ', ''));
  expect(config).toEqual(
    buildConfig({ origin: url, variant: 'prod', test: false, cryptoSecret: config.CRYPTO_SECRET }),
  );
  expect(config.CRYPTO_SECRET).toMatch(/^\w{64}$/);
  expect((await fetch(`${url}/test/tables/accounts`)).status).toBe(404);
});
