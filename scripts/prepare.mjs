import { spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { arrangeSharedCode } from './sharedCode.mjs';

export const root = fileURLToPath(new URL('..', import.meta.url));

/** Expo asks its makers' servers at every run otherwise. */
export const quietExpo = { EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1', CI: '1' };

const [major, minor] = process.versions.node.split('.').map(Number);
if (major < 20 || (major === 20 && minor < 19)) {
  console.error(`fotella needs Node 20.19 or newer; this is ${process.versions.node}.`);
  process.exit(1);
}

/** Resolves with the exit code and everything that was printed. */
export function run(command, args, { env = {}, show = false, signal } = {}) {
  return new Promise((resolve) => {
    const child = spawn(command, args, {
      cwd: root,
      env: { ...process.env, ...env },
      stdio: show ? 'inherit' : ['ignore', 'pipe', 'pipe'],
      signal,
    });
    let output = '';
    const add = (chunk) => {
      output += chunk;
    };
    child.stdout?.on('data', add);
    child.stderr?.on('data', add);
    child.on('error', (error) => resolve({ code: 1, output: `${command}: ${error.message}` }));
    child.on('close', (code) => resolve({ code: code ?? 1, output }));
  });
}

const hash = (parts) => parts.reduce((sum, part) => sum.update(part), createHash('sha256')).digest('hex');

const read = (path) => (existsSync(path) ? readFileSync(path, 'utf8') : '');

function* filesBelow(path) {
  for (const entry of readdirSync(path, { withFileTypes: true })) {
    const below = join(path, entry.name);
    if (entry.isDirectory()) yield* filesBelow(below);
    else if (!/\.test\.tsx?$/.test(entry.name)) yield below;
  }
}

/** Installs the packages when the lock file has changed since they were. */
export async function install() {
  const stamp = join(root, 'node_modules/.fotella');
  const wanted = hash([read(join(root, 'package-lock.json'))]);
  if (read(stamp) === wanted) return;
  console.log('Installing packages (a minute or two, the first time only) ...');
  const { code, output } = await run('npm', ['ci', '--no-audit', '--no-fund']);
  if (code !== 0) {
    console.error(output);
    console.error('The packages could not be installed; npm says why above.');
    process.exit(1);
  }
  writeFileSync(stamp, wanted);
}

/** Builds the web page when anything that goes into it has changed. Resolves with what went wrong, if anything. */
export async function buildPage({ folder = 'dist/web', env = {}, code: folders = ['app'] } = {}) {
  const stamp = join(root, folder, '.fotella');
  const configs = [
    'package-lock.json',
    'app.config.ts',
    'metro.config.js',
    'babel.config.js',
    'tsconfig.json',
  ];
  const sources = [
    ...folders.flatMap((name) => [...filesBelow(join(root, name))]),
    ...configs.map((name) => join(root, name)),
  ].sort();
  const wanted = hash([
    JSON.stringify(env),
    ...sources.flatMap((path) => [path.slice(root.length), readFileSync(path)]),
  ]);
  if (read(stamp) === wanted) return undefined;
  // Beside the old page, which stays whole when a build breaks off or another one runs.
  const fresh = `${folder}.${process.pid}`;
  const { code, output } = await run('npx', ['expo', 'export', '-p', 'web', '--output-dir', fresh], {
    env: { ...quietExpo, ...env },
  });
  try {
    if (code !== 0) return output;
    arrangeSharedCode(join(root, fresh));
    writeFileSync(join(root, fresh, '.fotella'), wanted);
    rmSync(join(root, folder), { recursive: true, force: true });
    renameSync(join(root, fresh), join(root, folder));
    return undefined;
  } catch (error) {
    return String(error);
  } finally {
    rmSync(join(root, fresh), { recursive: true, force: true });
  }
}

/** Every part of the visual kit in every state, for the browser tests only. */
export const buildKitPage = () =>
  buildPage({
    folder: 'dist/kit',
    env: { FOTELLA_ROOT: 'e2e/kit/KitPage.tsx' },
    code: ['app', 'e2e/kit', 'backend/photoBooks/layouts'],
  });
