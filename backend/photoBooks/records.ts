import { isStory } from '../../app/photoBooks/model/bookKinds';
import type {
  CloudTime,
  PhotoBook,
  PhotoBookPage,
  PhotoBookStamp,
} from '../../app/photoBooks/photoBooks/types';
import type { Context } from '../context';
import { refuse } from '../requests';

const BOOKS = 'storiesV2';
const spreadsOf = (bookId: string) => `${BOOKS}/${bookId}/pages`;

/** Of a member's books and spreads: what arrives late for one must not bring it back. */
const deletedIds = ({ table }: Context) => table<{ userId: string }>('deletedPhotoBooks');

export const rememberDeleted = (context: Context, userId: string, id: string) =>
  deletedIds(context).set(`${userId} ${id}`, { userId });

export const wasDeleted = (context: Context, userId: string, id: string) =>
  deletedIds(context).get(`${userId} ${id}`) !== undefined;

const asBook = (id: string, fields: object): PhotoBook => {
  const { order = [], title = '', status = 'ready', ...rest } = fields as PhotoBook;
  return { ...rest, id, title, order, status };
};

export const photoBooksOf = ({ documents }: Context, uid: string): PhotoBook[] =>
  documents
    .find({ collection: BOOKS, where: ['userId', '==', uid] })
    .filter(({ data }) => !isStory(data))
    .map(({ id, data }) => asBook(id, data))
    .filter(({ status }) => status !== 'deleted');

/** Only the member's own. */
export function photoBookOf({ documents }: Context, uid: string, id: string): PhotoBook | undefined {
  const fields = documents.get(`${BOOKS}/${id}`);
  return fields?.userId === uid && fields.status !== 'deleted' ? asBook(id, fields) : undefined;
}

export const findPhotoBook = (context: Context, uid: string, id: string): PhotoBook =>
  photoBookOf(context, uid, id) ?? refuse(404, 'We cannot find this photo book.');

/** Whether a file belongs to a book that was ordered, which is printed as it is, or deleted. */
export function isSealed(context: Context, path: string): boolean {
  const [, uid = '', folder, id = ''] = path.split('/');
  if (folder !== 'photobookpictures') return false;
  return wasDeleted(context, uid, id) || photoBookOf(context, uid, id)?.status === 'closed';
}

export const isTaken = ({ documents }: Context, id: string) => documents.get(`${BOOKS}/${id}`) !== undefined;

const toMillis = ({ seconds, _seconds = seconds, nanoseconds, _nanoseconds = nanoseconds }: CloudTime) =>
  (_seconds ?? 0) * 1000 + (_nanoseconds ?? 0) / 1_000_000;

export const toCloudTime = (millis: number): CloudTime => ({
  _seconds: Math.floor(millis / 1000),
  _nanoseconds: (millis % 1000) * 1_000_000,
});

/** Each change is newer than the last one: the member's devices learn of it by that. */
export function savePhotoBook(context: Context, book: PhotoBook): PhotoBook {
  const last = photoBookOf(context, book.userId, book.id)?.updated?.date ?? {};
  const time = Math.max(context.now(), Math.floor(toMillis(Object(last))) + 1);
  const saved = { ...book, updated: { ...book.updated, date: toCloudTime(time) } as PhotoBookStamp };
  context.documents.set(`${BOOKS}/${book.id}`, { ...saved });
  return saved;
}

/** With its spreads. */
export const removePhotoBook = ({ documents }: Context, id: string) => documents.delete(`${BOOKS}/${id}`);

/** By id, in the sequence of the book. */
export function pagesOf(
  { documents }: Context,
  { id: bookId, order }: PhotoBook,
): Record<string, PhotoBookPage> {
  const pages = documents
    .find({ collection: spreadsOf(bookId) })
    .map(({ id, data }): [string, PhotoBookPage] => [id, { ...(data as unknown as PhotoBookPage), id }]);
  const place = new Map(order.map((id, index) => [id, index]));
  const last = order.length;
  return Object.fromEntries(pages.sort(([a], [b]) => (place.get(a) ?? last) - (place.get(b) ?? last)));
}

export const savePage = ({ documents }: Context, bookId: string, page: PhotoBookPage) =>
  documents.set(`${spreadsOf(bookId)}/${page.id}`, { ...page });

export const removePage = ({ documents }: Context, bookId: string, pageId: string) =>
  documents.delete(`${spreadsOf(bookId)}/${pageId}`);
