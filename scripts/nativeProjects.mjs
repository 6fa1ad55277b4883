import { copyFileSync, mkdtempSync, readdirSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { quietExpo, root, run } from './prepare.mjs';

/** Written into, or a developer's own. */
const apart = ['package.json', 'ios', 'android', '.git'];

/** Makes the projects for Xcode and Android Studio in a folder that goes again: a broken setting shows there first. */
export async function makeNativeProjects() {
  const folder = mkdtempSync(join(tmpdir(), 'fotella-native-'));
  for (const name of readdirSync(root)) {
    if (!apart.includes(name)) symlinkSync(join(root, name), join(folder, name));
  }
  copyFileSync(join(root, 'package.json'), join(folder, 'package.json'));
  const outcome = await run('npx', ['expo', 'prebuild', folder, '--no-install'], { env: quietExpo });
  rmSync(folder, { recursive: true });
  return outcome;
}
