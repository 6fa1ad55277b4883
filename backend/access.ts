import type { DocumentQuery, StoredDocument } from '../app/platform/documentDb/types';

/** Who may read and write what in the databases and in file storage. `uid` is '' when nobody is signed in. */

const sharedNodes = ['ProductCategories'];
const sharedCollections = ['appSettings', 'templates', 'templateCategories'];
const memberFolders = ['user', 'shared', 'support'];
const publicFolders = ['assets', 'templates'];

const stepsOf = (path: string) => path.split('/').filter(Boolean);

const topOf = (path: string) => stepsOf(path)[0] ?? '';

const isOwn = (path: string, uid: string) => uid !== '' && stepsOf(path)[1] === uid;

/** Member data in the tree lies at "<branch>/<uid>". */
export const mayReadNode = (path: string, uid: string) =>
  sharedNodes.includes(topOf(path)) || isOwn(path, uid);

/** Orders, subscriptions and the like are the backend's to write. */
export const mayWriteNode = (path: string, uid: string) => topOf(path) === 'user' && isOwn(path, uid);

export const mayReadDocument = (path: string, data: StoredDocument['data'] | undefined, uid: string) =>
  sharedCollections.includes(topOf(path)) || isOwn(path, uid) || (uid !== '' && data?.userId === uid);

/** A query over everybody's documents must ask for the member's own. */
export const mayQuery = ({ collection, where }: DocumentQuery, uid: string) =>
  sharedCollections.includes(topOf(collection)) || (where?.[0] === 'userId' && where[2] === uid);

export const mayUseFiles = (path: string, uid: string) =>
  memberFolders.includes(topOf(path)) && isOwn(path, uid);

export const mayReadFiles = (path: string, uid: string) =>
  publicFolders.includes(topOf(path)) || mayUseFiles(path, uid);

export const foldersOf = (uid: string) => memberFolders.map((folder) => `${folder}/${uid}`);
