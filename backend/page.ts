import { readFile } from 'node:fs/promises';
import { extname, join, resolve, sep } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import { Hono } from 'hono';
import { getMimeType } from 'hono/utils/mime';
import { tryDecodeURI } from 'hono/utils/url';
import { buildConfig } from './buildConfig';
import type { Context } from './context';

/** Test pages are built like the app, into folders of their own. */
const root = resolve(__dirname, '..', process.env.FOTELLA_PAGE ?? 'dist/web');

/** The bundler puts a hash of the content into these names. */
const isHashed = (path: string) => /^\/(_expo|assets)\//.test(path);

const isText = (path: string) => /\.(js|css|html|json|svg|ttf|otf)$/.test(path);

const packers = {
  br: (bytes: Buffer) =>
    promisify(brotliCompress)(bytes, { params: { [constants.BROTLI_PARAM_QUALITY]: 6 } }),
  gzip: (bytes: Buffer) => promisify(gzip)(bytes),
};
type Packing = keyof typeof packers;

const packed = new Map<string, Promise<Buffer>>();

/** Packed once: a hashed file never changes. */
function pack(path: string, bytes: Buffer, packing: Packing): Promise<Buffer> {
  const key = `${packing} ${path}`;
  const known = packed.get(key) ?? packers[packing](bytes);
  if (isHashed(path)) packed.set(key, known);
  return known;
}

const read = (path: string) => {
  const file = join(root, path);
  return file.startsWith(root + sep) ? readFile(file).catch(() => undefined) : undefined;
};

/** Its place in public/index.html. */
const CONFIG_SCRIPT = '<script src="http://localhost:4000/config.js"></script>';

const missing =
  '<!doctype html><head><title>Fotella</title><p>The page is not built yet. Run <code>npm start</code>.</p>';

/** The built web page, with the build configuration written into it: one build serves any address. */
export function page({ variant, test, secrets }: Context): Hono {
  const routes = new Hono();

  const config = (origin: string) => {
    const values = JSON.stringify(buildConfig({ origin, variant, test, cryptoSecret: secrets.crypto }));
    return `window.FOTELLA_CONFIG = ${values.replaceAll('<', '\\u003c')}`;
  };
  const index = async (origin: string) => {
    const html = (await read('index.html'))?.toString() ?? missing;
    return html.replace(CONFIG_SCRIPT, () => `<script>${config(origin)}</script>`);
  };

  // With `npm run dev` the page comes from the bundler and asks for it.
  routes.get('/config.js', (c) =>
    c.body(config(new URL(c.req.url).origin), 200, { 'Content-Type': 'text/javascript' }),
  );

  routes.get('*', async (c) => {
    const path = tryDecodeURI(c.req.path);
    const file = extname(path) && path !== '/index.html' ? await read(path) : undefined;
    if (!file && isHashed(path)) return c.text('There is no such file.', 404);

    const name = file ? path : '/index.html';
    const bytes = file ?? Buffer.from(await index(new URL(c.req.url).origin));
    const accepted = c.req.header('accept-encoding') ?? '';
    const packing = isText(name) && (['br', 'gzip'] as const).find((one) => accepted.includes(one));
    c.header('Content-Type', getMimeType(name) ?? 'application/octet-stream');
    c.header('Cache-Control', isHashed(name) ? 'public, max-age=31536000, immutable' : 'no-cache');
    c.header('X-Content-Type-Options', 'nosniff');
    c.header('Vary', 'Accept-Encoding');
    if (packing) c.header('Content-Encoding', packing);
    return c.body(new Uint8Array(packing ? await pack(name, bytes, packing) : bytes));
  });

  return routes;
}
