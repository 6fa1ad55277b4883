import { isDeepStrictEqual } from 'node:util';
import {
  type DocumentQuery,
  type DocumentWrite,
  SERVER_TIME,
  type StoredDocument,
} from '../../app/platform/documentDb/types';
import { mayQuery, mayReadDocument, mayReadNode, mayWriteDocument, mayWriteNode, rootOf } from '../access';
import { cleanPath } from '../files';
import { isRecord, parseJson, readBody, refuse, type Service, signedIn } from '../requests';

const REFUSED = 'permission-denied';

const childrenWith = (node: unknown, [field, value]: [string, string]) =>
  Object.fromEntries(
    Object.entries(Object(node) as Record<string, Record<string, unknown>>).filter(
      ([, child]) => Object(child)[field] === value,
    ),
  );

/** As the app has read it. */
const plain = (fields: object | null) => JSON.parse(JSON.stringify(fields));

/** Puts the time of the write where its sender has left the place for it. */
const dated = (fields: object, now: number): StoredDocument['data'] =>
  JSON.parse(JSON.stringify(fields), (_, value) =>
    isDeepStrictEqual(value, SERVER_TIME)
      ? { seconds: Math.floor(now / 1000), nanoseconds: (now % 1000) * 1_000_000 }
      : value,
  );

/** A path names a collection and a document in turn. */
const isDocument = (path: string) => path.split('/').length % 2 === 0;

/** Single reads and writes of both databases; listeners come over the live connection. */
export const databases: Service = (routes, context) => {
  const { tree, documents } = context;

  routes.get('/tree/:path{.*}', (c) => {
    const path = c.req.param('path');
    if (!mayReadNode(path, signedIn(c, context)?.uid ?? '')) refuse(403, REFUSED);
    const node = tree.get(path);
    const [where] = Object.entries(c.req.query());
    return c.json(where ? childrenWith(node, where) : node);
  });

  routes.patch('/tree/:path{.*}', async (c) => {
    const path = c.req.param('path');
    if (!mayWriteNode(path, signedIn(c, context)?.uid ?? '')) refuse(403, REFUSED);
    tree.merge(path, await readBody(c));
    return c.json({});
  });

  const rootAbove = (path: string) => documents.get(rootOf(path));

  routes.get('/documents/:collection{.+}', (c, next) => {
    if (isDocument(c.req.param('collection'))) return next();
    const query: DocumentQuery = {
      ...(parseJson(c.req.query('options') ?? '{}') as Partial<DocumentQuery>),
      collection: c.req.param('collection'),
    };
    if (!mayQuery(query, rootAbove(query.collection), signedIn(c, context)?.uid ?? '')) refuse(403, REFUSED);
    return c.json(documents.find(query));
  });

  /** The path of a document. */
  function documentAt(given: unknown): string {
    const path = cleanPath(String(given ?? ''));
    return path && isDocument(path) ? path : refuse(400, 'invalid-argument');
  }
  const documentIn = (c: Parameters<typeof signedIn>[0]) => documentAt(c.req.param('path'));

  routes.get('/documents/:path{.+}', (c) => {
    const path = documentIn(c);
    if (!mayReadDocument(path, rootAbove(path), signedIn(c, context)?.uid ?? '')) refuse(403, REFUSED);
    return c.json(documents.get(path) ?? null);
  });

  function checkWrite(c: Parameters<typeof signedIn>[0], path: string, fields?: object): void {
    const root = rootAbove(path);
    const written = path === rootOf(path) && fields ? { ...fields } : root;
    if (!mayWriteDocument(path, root, written, signedIn(c, context)?.uid ?? '')) refuse(403, REFUSED);
  }

  // PATCH keeps the fields that it does not name.
  routes.on(['PUT', 'PATCH'], '/documents/:path{.+}', async (c) => {
    const fields = dated(await readBody(c), context.now());
    const path = documentIn(c);
    const written = c.req.method === 'PATCH' ? { ...documents.get(path), ...fields } : fields;
    checkWrite(c, path, written);
    documents.set(path, written);
    return c.json({});
  });

  routes.delete('/documents/:path{.+}', (c) => {
    const path = documentIn(c);
    checkWrite(c, path);
    documents.delete(path);
    return c.json({});
  });

  // All of them or none.
  routes.post('/documents', async (c) => {
    const { writes } = await readBody<{ writes: DocumentWrite[] }>(c);
    if (!Array.isArray(writes) || !writes.every(isRecord)) return refuse(400, 'invalid-argument');
    const changes = writes.map(({ path: given, fields, seen }) => {
      const path = documentAt(given);
      const stored = documents.get(path);
      const written = fields && { ...stored, ...dated(fields, context.now()) };
      checkWrite(c, path, written);
      if (seen !== undefined && !isDeepStrictEqual(plain(stored ?? null), seen)) refuse(409, 'aborted');
      return { path, written };
    });
    for (const { path, written } of changes) {
      if (written) documents.set(path, written);
      else documents.delete(path);
    }
    return c.json({});
  });
};
