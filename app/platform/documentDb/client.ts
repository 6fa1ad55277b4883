import { follow } from '../cloud/live';
import { inAddress, memberRequest } from '../cloud/memberRequest';
import type { DocumentDb, StoredDocument } from './types';

export const documentDb: DocumentDb = {
  listenDoc: (path, next, error) =>
    follow({ document: path }, (data) => next((data as StoredDocument['data'] | null) ?? undefined), error),
  merge: async (path, fields) => {
    await memberRequest('PATCH', `documents/${inAddress(path)}`, fields);
  },
  readDoc: (path) => memberRequest('GET', `documents/${inAddress(path)}`),
  readCollection: (name) => memberRequest('GET', `documents/${inAddress(name)}`),
  listenQuery: (query, next, error) =>
    follow({ query }, (docs) => next({ docs: docs as StoredDocument[] }), error),
};
