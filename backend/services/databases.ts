import { mayQuery, mayReadDocument, mayReadNode, mayWriteDocument, mayWriteNode, rootOf } from '../access';
import { cleanPath } from '../files';
import { readBody, refuse, type Service, signedIn } from '../requests';

const REFUSED = 'permission-denied';

const childrenWith = (node: unknown, [field, value]: [string, string]) =>
  Object.fromEntries(
    Object.entries(Object(node) as Record<string, Record<string, unknown>>).filter(
      ([, child]) => Object(child)[field] === value,
    ),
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
    const query = { collection: c.req.param('collection') };
    if (!mayQuery(query, rootAbove(query.collection), signedIn(c, context)?.uid ?? '')) refuse(403, REFUSED);
    return c.json(documents.find(query));
  });

  /** The path of a document. */
  function documentIn(c: Parameters<typeof signedIn>[0]): string {
    const path = cleanPath(c.req.param('path') ?? '');
    return path && isDocument(path) ? path : refuse(400, 'invalid-argument');
  }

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
    const fields = await readBody(c);
    const path = documentIn(c);
    const written = c.req.method === 'PATCH' ? { ...documents.get(path), ...fields } : { ...fields };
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
};
