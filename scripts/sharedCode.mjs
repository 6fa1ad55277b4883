import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

/** The bundler's modules: each ends with its number and the numbers of those that it needs. */
function modulesOf(code) {
  const texts = code.split(/\n(?=__d\()/).filter((text) => text.startsWith('__d('));
  return texts.map((text) => {
    const end = text.match(/,(\d+),(\[[^[\]]*\]|\{[^{}]*"paths":\{[^{}]*\}\})\);\s*(__r\(\d+\);\s*)*$/);
    if (!end) throw new Error(`The bundler writes modules in another form now: ${text.slice(-200)}`);
    const { paths = {}, ...needs } = JSON.parse(end[2]);
    // What has a path is loaded later, in a file of its own.
    return { id: Number(end[1]), text, needs: Object.values(needs).filter((id) => !paths[id]) };
  });
}

/**
 * Expo puts all that two parts of the program share into one file, which is there before either: it would grow with
 * every new screen. Only what the app itself needs stays in it. Every other part brings along what else it needs; of
 * several copies of a module the bundler takes the first.
 */
function shareOnlyTheStart(parts, common, app) {
  const shared = new Map(modulesOf(parts.get(common)).map((module) => [module.id, module]));
  const neededBy = (name) => {
    const found = new Set();
    const add = ({ needs }) => {
      for (const module of needs.map((id) => shared.get(id))) {
        if (!module || found.has(module)) continue;
        found.add(module);
        add(module);
      }
    };
    modulesOf(parts.get(name)).forEach(add);
    return [...found];
  };

  const start = neededBy(app);
  for (const [name, code] of parts) {
    if (name === common || name === app) continue;
    const own = neededBy(name).filter((module) => !start.includes(module));
    parts.set(name, [...own.map(({ text }) => text), code].join('\n'));
  }
  parts.set(common, start.map(({ text }) => text).join('\n'));
}

/**
 * Nothing of the shared code is needed for the splash: it is fetched when the page has nothing better to do, and run
 * with the first part that needs it (app/platform/appRegistry).
 */
export function arrangeSharedCode(page) {
  const scripts = join(page, '_expo/static/js/web');
  const html = join(page, 'index.html');
  const parts = new Map(
    readdirSync(scripts).map((name) => [name, readFileSync(join(scripts, name), 'utf8')]),
  );
  const find = (start) => [...parts.keys()].find((name) => name.startsWith(start));
  const [common, app] = [find('__common-'), find('App-')];
  if (!common || !app) return;
  shareOnlyTheStart(parts, common, app);

  // Browsers keep a file by its address, and the names still tell what Expo had put into each.
  const build = createHash('md5')
    .update([...parts.values()].join())
    .digest('hex')
    .slice(0, 8);
  const atNewPlace = (text) => text.replaceAll('/static/js/web/', `/static/js/${build}/`);
  for (const [name, code] of parts) writeFileSync(join(scripts, name), atNewPlace(code));
  renameSync(scripts, join(page, '_expo/static/js', build));
  writeFileSync(
    html,
    atNewPlace(readFileSync(html, 'utf8')).replace(
      /<script src="([^"]*__common[^"]*)" defer><\/script>/,
      '<link id="shared-code" rel="prefetch" as="script" href="$1">',
    ),
  );
}
