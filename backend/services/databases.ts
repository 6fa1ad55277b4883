import { mayQuery, mayReadNode, mayWriteDocument, mayWriteNode, rootOf } from '../access';
import { cleanPath } from '../files';
import { readBody, refuse, type Service, signedIn } from '../requests';

const REFUSED = 'permission-denied';

const childrenWith = (node: unknown, [field, value]: [string, string]) =>
  Object.fromEntries(
    Object.entries(Object(node) as Record<string, Record<string, unknown>>).filter(
      ([, child]) => Object(child)[field] === value,
    ),
  );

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

  routes.get('/documents/:collection{.+}', (c) => {
    const query = { collection: c.req.param('collection') };
    if (!mayQuery(query, rootAbove(query.collection), signedIn(c, context)?.uid ?? '')) refuse(403, REFUSED);
    return c.json(documents.find(query));
  });

  /** The path of a document, when the member may write these fields to it. */
  function writable(c: Parameters<typeof signedIn>[0], fields?: Record<string, unknown>): string {
    const path = cleanPath(c.req.param('path') ?? '');
    if (!path || path.split('/').length % 2 !== 0) return refuse(400, 'invalid-argument');
    const root = rootAbove(path);
    const written = path === rootOf(path) && fields ? fields : root;
    if (!mayWriteDocument(path, root, written, signedIn(c, context)?.uid ?? '')) refuse(403, REFUSED);
    return path;
  }

  // PATCH keeps the fields that it does not name.
  routes.on(['PUT', 'PATCH'], '/documents/:path{.+}', async (c) => {
    const old = c.req.method === 'PATCH' ? documents.get(c.req.param('path')) : undefined;
    const fields = { ...old, ...(await readBody(c)) };
    documents.set(writable(c, fields), fields);
    return c.json({});
  });

  routes.delete('/documents/:path{.+}', (c) => {
    documents.delete(writable(c));
    return c.json({});
  });
};
