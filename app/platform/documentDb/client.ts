import { follow } from '../cloud/live';
import { inAddress, memberRequest } from '../cloud/memberRequest';
import { CloudError } from '../cloud/request';
import { random } from '../random';
import type { DocumentDb, DocumentWrite, StoredDocument } from './types';

const readDoc = (path: string): Promise<StoredDocument['data'] | null> =>
  memberRequest('GET', `documents/${inAddress(path)}`);

const batch = async (writes: DocumentWrite[]): Promise<void> => {
  await memberRequest('POST', 'documents', { writes });
};

/** Another write came between. */
const isOvertaken = (error: unknown) => error instanceof CloudError && error.code === 'aborted';

export const documentDb: DocumentDb = {
  listenDoc: (path, next, error) =>
    follow({ document: path }, (data) => next((data as StoredDocument['data'] | null) ?? undefined), error),
  merge: async (path, fields) => {
    await memberRequest('PATCH', `documents/${inAddress(path)}`, fields);
  },
  readDoc,
  readCollection: (name, options = {}) =>
    memberRequest(
      'GET',
      `documents/${inAddress(name)}?${new URLSearchParams({ options: JSON.stringify(options) })}`,
    ),
  async add(collection, fields) {
    const id = random.uuid();
    await batch([{ path: `${collection}/${id}`, fields }]);
    return id;
  },
  delete: (path) => batch([{ path }]),
  batch,
  async update(path, change) {
    for (;;) {
      const seen = await readDoc(path);
      const fields = change(seen);
      try {
        await batch([{ path, fields, seen }]);
        return fields;
      } catch (error) {
        if (!isOvertaken(error)) throw error;
      }
    }
  },
  listenQuery: (query, next, error) =>
    follow({ query }, (docs) => next({ docs: docs as StoredDocument[] }), error),
};
