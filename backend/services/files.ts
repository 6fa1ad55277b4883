import type { FileInfo, FolderInfo } from '../../app/platform/cloud/types';
import { mayReadFiles, mayUseFiles } from '../access';
import { cleanPath, type StoredFile, thumbnailOf } from '../files';
import { isSealed } from '../photoBooks/records';
import { refuse, type Service, signedIn } from '../requests';

const NOT_FOUND = 'storage/object-not-found';

/** File storage. A download address carries its own token, so that a picture can be shown by its address. */
export const files: Service = (routes, context) => {
  const { files: stored, signing, later } = context;

  const stampOf = (path: string, { generation }: StoredFile) => signing.stamp(`${path} ${generation}`);

  const describe = (origin: string, path: string, file: StoredFile): FileInfo => ({
    ...file,
    url: `${origin}/cloud/files/content/${path.split('/').map(encodeURIComponent).join('/')}?token=${stampOf(path, file)}`,
  });

  /** The path that a request names, when the member may do this with it. */
  function allowed(c: Parameters<typeof signedIn>[0], may: typeof mayUseFiles): string {
    const path = cleanPath(c.req.param('path') ?? '');
    if (!path || !may(path, signedIn(c, context)?.uid ?? '')) return refuse(403, 'storage/unauthorized');
    return path;
  }

  /** The same for a change. */
  function changeable(c: Parameters<typeof signedIn>[0]): string {
    const path = allowed(c, mayUseFiles);
    return isSealed(context, path) ? refuse(403, 'storage/unauthorized') : path;
  }

  // Null and not a failure: the app asks for hundreds of files that may be there, and browsers log every failure.
  routes.get('/info/:path{.*}', (c) => {
    const path = allowed(c, mayReadFiles);
    const file = stored.get(path);
    return c.json(file ? describe(new URL(c.req.url).origin, path, file) : null);
  });

  routes.get('/list/:path{.*}', (c) => {
    const folder = allowed(c, mayReadFiles);
    const { origin } = new URL(c.req.url);
    const { files, ...rest } = stored.list(folder);
    const described = files.map(({ name, file }) => ({
      name,
      ...describe(origin, `${folder}/${name}`, file),
    }));
    return c.json<FolderInfo>({ ...rest, files: described });
  });

  routes.get('/content/:path{.*}', (c) => {
    const path = cleanPath(c.req.param('path')) ?? '';
    const file = stored.get(path);
    if (!file || c.req.query('token') !== stampOf(path, file)) return refuse(404, NOT_FOUND);
    return c.body(new Uint8Array(stored.read(path) ?? []), 200, {
      'Content-Type': file.contentType,
      'Cache-Control': 'private, max-age=31536000, immutable',
      // A member's file must not run as a page of this address.
      'Content-Security-Policy': 'sandbox',
      'X-Content-Type-Options': 'nosniff',
    });
  });

  routes.put('/content/:path{.*}', async (c) => {
    const path = changeable(c);
    const type = c.req.header('content-type') ?? 'application/octet-stream';
    const file = stored.put(path, Buffer.from(await c.req.arrayBuffer()), type);
    if (hasThumbnail(path)) later.plan('thumbnail', path.split('/')[1] ?? '', path);
    return c.json(describe(new URL(c.req.url).origin, path, file));
  });

  routes.delete('/content/:path{.*}', (c) => {
    if (!stored.delete(changeable(c))) refuse(404, NOT_FOUND);
    return c.json({});
  });

  later.on('thumbnail', async ({ id: path }) => {
    const file = stored.get(path);
    const bytes = stored.read(path);
    if (!file || !bytes) return;
    const { default: sharp } = await import('sharp');
    const small = await sharp(bytes).rotate().resize(THUMBNAIL).toBuffer();
    // Deleted in the meantime, or replaced by a photo that gets its own.
    if (stored.get(path) !== file) return;
    stored.put(thumbnailOf(path), small, file.contentType);
  });
};

const THUMBNAIL = { width: 400, height: 400, fit: 'inside', withoutEnlargement: true } as const;

/** Photos of orders and books get one; what others share comes with its own. */
const hasThumbnail = (path: string) =>
  /^user\/\w+\/(userpictures|pictureorders|photobookpictures)\/(?!(.*\/)?thumb_)/.test(path);
