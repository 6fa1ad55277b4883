/*
 * Finds a browser executable, first from `CHROMIUM` and then on the path; root on a system with
 * apt-get gets one installed, followed by a second search. The result is undefined when that finds
 * nothing either.
 */
import { existsSync } from 'node:fs';
import { run } from './prepare.mjs';

const find = async () => {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  const { code, output } = await run('sh', [
    '-c',
    'command -v chromium || command -v chromium-browser || command -v google-chrome',
  ]);
  return code === 0 ? output.trim() : undefined;
};

/** The browser for the browser tests: the system's own, installed where this user may. */
export async function chromium() {
  const found = await find();
  if (found) return found;
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    console.log('Installing Chromium for the browser tests ...');
    await run('sh', ['-c', 'apt-get update -qq && apt-get install -y -qq chromium fonts-liberation']);
  }
  return find();
}
