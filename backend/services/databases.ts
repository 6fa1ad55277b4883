import { mayQuery, mayReadNode, mayWriteNode } from '../access';
import { readBody, refuse, type Service, signedIn } from '../requests';

const REFUSED = 'permission-denied';

/** Single reads and writes of both databases; listeners come over the live connection. */
export const databases: Service = (routes, context) => {
  const { tree, documents } = context;

  routes.get('/tree/:path{.*}', (c) => {
    const path = c.req.param('path');
    if (!mayReadNode(path, signedIn(c, context)?.uid ?? '')) refuse(403, REFUSED);
    return c.json(tree.get(path));
  });

  routes.patch('/tree/:path{.*}', async (c) => {
    const path = c.req.param('path');
    if (!mayWriteNode(path, signedIn(c, context)?.uid ?? '')) refuse(403, REFUSED);
    tree.merge(path, await readBody(c));
    return c.json({});
  });

  routes.get('/documents/:collection{.+}', (c) => {
    const query = { collection: c.req.param('collection') };
    if (!mayQuery(query, signedIn(c, context)?.uid ?? '')) refuse(403, REFUSED);
    return c.json(documents.find(query));
  });
};
