import type { LayoutTemplate } from '@/photoBooks/layouts/types';
import type { TemplateCategory } from '@/photoBooks/stories/types';
import { documentDb } from '@/platform/documentDb';
import type { DocumentQuery, StoredDocument } from '@/platform/documentDb/types';
import { monitoring } from '@/platform/watchers';
import { getUserId } from './memberId';
import { path } from './path';

async function readAll<Data = StoredDocument['data']>(collection: string): Promise<Record<string, Data>> {
  const documents = await documentDb.readCollection(collection);
  return Object.fromEntries(documents.map(({ id, data }) => [id, data as Data]));
}

/** Settings that the makers change without a release, by group; the app keeps its last ones when this fails. */
export const readAppSettings = () => readAll('appSettings');

/** The layouts of prints, pages and covers, by id. */
export async function getTemplates(): Promise<Record<string, LayoutTemplate>> {
  const templates = await readAll<Omit<LayoutTemplate, 'id'>>('templates');
  return Object.fromEntries(Object.entries(templates).map(([id, template]) => [id, { ...template, id }]));
}

/** The kinds of layouts that members can choose from. */
export async function getTemplatesCategories(): Promise<Record<string, TemplateCategory>> {
  const documents = await documentDb.readCollection('templateCategories', { where: ['active', '==', true] });
  return Object.fromEntries(documents.map(({ id, data }) => [id, { ...data, id }]));
}

type Listener = (snapshot: { docs: StoredDocument[] }) => void;

/** Follows the member's documents of a collection. A failure is reported under `name` and ends the query. */
function followOwn(
  name: string,
  query: Omit<DocumentQuery, 'where'>,
  onNext: Listener,
  onError?: (reason: Error) => void,
): () => void {
  return documentDb.listenQuery({ ...query, where: ['userId', '==', getUserId()] }, onNext, (reason) => {
    console.error(`The ${query.collection} cannot be followed`, reason);
    monitoring.breadcrumb({ category: name, message: reason.message, level: 'warning' });
    onError?.(reason);
  });
}

/** The member's notifications, newest first, now and after each change. Returns what ends the query. */
export const notificationsData = (onNext: Listener, onError?: (reason: Error) => void) =>
  followOwn(
    'notificationsData',
    { collection: 'notifications', orderBy: 'createdAt', direction: 'desc' },
    onNext,
    onError,
  );

/**
 * Tells of every change of the member's photo books and their spreads, whoever made it. What they hold is asked of
 * `photoBookService`.
 */
export const storiesV2Data = (onNext: Listener, onError?: (reason: Error) => void) =>
  followOwn('storiesV2Data', { collection: 'storiesV2' }, onNext, onError);

/** Lays these fields over the metadata of a photo book or story, and resolves with all of it. */
export async function updateStoryMetadata(
  photoBookId: string,
  changes: Record<string, unknown>,
): Promise<Record<string, unknown>> {
  const document = path`storiesV2/${photoBookId}`;
  const { metadata } = await documentDb.update(document, (book) => {
    if (!book) throw new Error(`No photo book with id: ${photoBookId}`);
    return { metadata: { ...(book.metadata as object), ...changes } };
  });
  return metadata;
}
