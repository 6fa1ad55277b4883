import type { Waits } from '../context';
import type { Fault } from '../faults';
import { addMember, type NewMember } from '../members';
import { readBody, type Service } from '../requests';

/** What a test arranges and looks at. Only a backend that was started for tests has these addresses. */
export const testing =
  (addFault: (fault: Fault) => void): Service =>
  (routes, context) => {
    const { data, tree, documents, files, waits } = context;

    routes.post('/faults', async (c) => {
      addFault(await c.req.json<Fault>());
      return c.json({});
    });

    routes.post('/waits', async (c) => {
      Object.assign(waits, await readBody<Waits>(c));
      await context.later.catchUp();
      return c.json({});
    });

    routes.post('/members', async (c) => c.json(await addMember(context, await c.req.json<NewMember>())));

    routes.get('/tree/:path{.*}', (c) => c.json(tree.get(c.req.param('path'))));
    routes.put('/tree/:path{.*}', async (c) => {
      tree.set(c.req.param('path'), await c.req.json());
      return c.json({});
    });

    routes.put('/documents/:path{.+}', async (c) => {
      documents.set(c.req.param('path'), await c.req.json());
      return c.json({});
    });

    routes.put('/files/:path{.+}', async (c) => {
      const type = c.req.header('content-type') ?? 'image/jpeg';
      return c.json(files.put(c.req.param('path'), Buffer.from(await c.req.arrayBuffer()), type));
    });

    routes.get('/tables/:table{.+}', (c) =>
      c.json(Object.fromEntries(data.table(c.req.param('table')).entries())),
    );
    routes.put('/tables/:table/:id', async (c) => {
      data.table(c.req.param('table')).set(c.req.param('id'), await c.req.json());
      return c.json({});
    });
  };
