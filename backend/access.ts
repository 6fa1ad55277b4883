import type { DocumentQuery, StoredDocument } from '../app/platform/documentDb/types';

/** Who may read and write what in the databases and in file storage. `uid` is '' when nobody is signed in. */

const sharedNodes = ['ProductCategories'];
const sharedCollections = ['appSettings', 'templates', 'templateCategories'];
/** The members' photo books, with their pages below them. */
const bookCollections = ['storiesV2'];
const memberFolders = ['user', 'shared', 'support', 'stories/shared'];
const publicFolders = ['assets', 'templates'];

const stepsOf = (path: string) => path.split('/').filter(Boolean);

const topOf = (path: string) => stepsOf(path)[0] ?? '';

const isOwn = (path: string, uid: string) => uid !== '' && stepsOf(path)[1] === uid;

/** Member data in the tree lies at "<branch>/<uid>". */
export const mayReadNode = (path: string, uid: string) =>
  sharedNodes.includes(topOf(path)) || isOwn(path, uid);

/** Orders, subscriptions and the like are the backend's to write. */
export const mayWriteNode = (path: string, uid: string) => topOf(path) === 'user' && isOwn(path, uid);

type Fields = StoredDocument['data'] | undefined;

/** The document that says whose everything below it is: `root` here and in what follows. */
export const rootOf = (path: string) => stepsOf(path).slice(0, 2).join('/');

const belongsTo = (root: Fields, uid: string) => uid !== '' && root?.userId === uid;

export const mayReadDocument = (path: string, root: Fields, uid: string) =>
  sharedCollections.includes(topOf(path)) || isOwn(path, uid) || belongsTo(root, uid);

/** A query over everybody's documents must ask for the member's own. */
export const mayQuery = ({ collection, where }: DocumentQuery, root: Fields, uid: string) =>
  sharedCollections.includes(topOf(collection)) ||
  belongsTo(root, uid) ||
  (where?.[0] === 'userId' && where[2] === uid);

/** What is being prepared, was ordered or was deleted is the backend's to write. */
const isOpen = (book: Fields) => ['ready', undefined].includes(book?.status as string | undefined);

/** `written` is the root as it will be: nobody makes or hands over a book in another's name. */
export const mayWriteDocument = (path: string, root: Fields, written: Fields, uid: string) =>
  bookCollections.includes(topOf(path)) &&
  [root ?? written, written].every((book) => belongsTo(book, uid) && isOpen(book));

export const mayUseFiles = (path: string, uid: string) =>
  uid !== '' && foldersOf(uid).some((folder) => path === folder || path.startsWith(`${folder}/`));

export const mayReadFiles = (path: string, uid: string) =>
  publicFolders.includes(topOf(path)) || mayUseFiles(path, uid);

export const foldersOf = (uid: string) => memberFolders.map((folder) => `${folder}/${uid}`);
