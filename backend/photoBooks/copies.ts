import type { PhotoBook, PhotoBookPage, PhotoBookStamp } from '../../app/photoBooks/photoBooks/types';
import type { Context } from '../context';
import { openDraft } from '../drafts';
import { thumbnailOf } from '../files';
import { refuse } from '../requests';
import { idForNew } from './changes';
import { isOwnPhoto } from './content';
import {
  findPhotoBook,
  isTaken,
  pagesOf,
  photoBookOf,
  savePage,
  savePhotoBook,
  toCloudTime,
} from './records';

/** Copies each photo once, and says where the copy lies: nowhere when there is no photo. */
function photoCopier({ files, later }: Context, uid: string, bookId: string) {
  const copies = new Map<string, string>();
  return (path = ''): string => {
    const known = copies.get(path);
    if (known !== undefined) return known;
    const copy = `user/${uid}/photobookpictures/${bookId}/${crypto.randomUUID()}${path.match(/\.\w+$/) ?? ''}`;
    const isCopied = isOwnPhoto(path, uid) && files.copy(path, copy) !== undefined;
    if (isCopied && !files.copy(thumbnailOf(path), thumbnailOf(copy))) later.plan('thumbnail', uid, copy);
    copies.set(path, isCopied ? copy : '');
    return isCopied ? copy : '';
  };
}

/** A book like another one, for the member to change. Asked for twice, there is one. */
export function copyPhotoBook(context: Context, uid: string, sourceId: string, copyId: unknown): PhotoBook {
  const id = idForNew(context, uid, copyId);
  const earlier = photoBookOf(context, uid, id);
  if (earlier) return earlier;
  if (isTaken(context, id)) refuse(409, 'This photo book belongs to another member.');
  const source = findPhotoBook(context, uid, sourceId);
  if (source.status === 'pending') refuse(409, 'We are still preparing this photo book.');

  const copyPhoto = photoCopier(context, uid, id);
  const withCopies = (page: PhotoBookPage): PhotoBookPage => ({
    ...page,
    e: page.e.map((element) =>
      element.type === 'text'
        ? element
        : {
            ...element,
            content: copyPhoto(element.content),
            ...(element.croppedContent && { croppedContent: copyPhoto(element.croppedContent) }),
          },
    ),
  });
  const pages = Object.values(pagesOf(context, source)).map((page) => ({
    ...withCopies(page),
    id: crypto.randomUUID(),
  }));
  for (const page of pages) savePage(context, id, page);
  const { pictureOrderId: _, ...metadata } = source.metadata ?? {};
  // The version stays: it says how the places of the photos are to be read.
  const created = { ...source.created, date: toCloudTime(context.now()) } as PhotoBookStamp;
  const copy = savePhotoBook(context, {
    ...source,
    id,
    status: 'ready',
    order: pages.map((page) => page.id),
    metadata,
    created,
    ...(source.pdfCover && { pdfCover: withCopies(source.pdfCover) }),
  });
  openDraft(context, uid, { draftId: id, type: 'album', editorId: id });
  return copy;
}
