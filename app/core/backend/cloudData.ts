import type { LayoutTemplate } from '@/photoBooks/layouts/types';
import { documentDb } from '@/platform/documentDb';
import type { StoredDocument } from '@/platform/documentDb/types';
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

/** The member's notifications, newest first, now and after each change. Returns what ends the query. */
export function notificationsData(
  onNext: (snapshot: { docs: StoredDocument[] }) => void,
  onError?: (reason: Error) => void,
): () => void {
  return documentDb.listenQuery(
    {
      collection: 'notifications',
      where: ['userId', '==', getUserId()],
      orderBy: 'createdAt',
      direction: 'desc',
    },
    onNext,
    (reason) => {
      console.error('The notifications cannot be followed', reason);
      monitoring.breadcrumb({ category: 'notificationsData', message: reason.message, level: 'warning' });
      onError?.(reason);
    },
  );
}

/** Lays these fields over the metadata of a photo book, and resolves with all of it. */
export async function updateStoryMetadata(
  photoBookId: string,
  changes: Record<string, unknown>,
): Promise<Record<string, unknown>> {
  const document = path`storiesV2/${photoBookId}`;
  const book = await documentDb.readDoc(document);
  if (!book) throw new Error(`No photo book with id: ${photoBookId}`);
  const metadata = { ...(book.metadata as object), ...changes };
  await documentDb.merge(document, { metadata });
  return metadata;
}
