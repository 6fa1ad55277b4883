import type { PhotoBook, PhotoBookElement, PhotoBookPage } from '../../app/photoBooks/photoBooks/types';
import { mayUseFiles } from '../access';
import { cleanPath } from '../files';
import { isId, isRecord, refuse } from '../requests';

// What the app sends of a book goes to the printer and to the member's other devices: nothing of it is believed.

/** Whether there may be a photo of the member. */
export const isOwnPhoto = (path: unknown, uid: string): path is string =>
  typeof path === 'string' && cleanPath(path) === path && mayUseFiles(path, uid);

/** JSON has no word for what is not a number, and writes null. */
const isPosition = (pos: object) => Object.values(pos).every(Number.isFinite);

/** As it is kept, without what only the app makes of it. */
export function elementFrom(sent: unknown, uid: string): PhotoBookElement {
  const { id, type, editable = true, content, pos, croppedContent }: Partial<PhotoBookElement> = Object(sent);
  if (!isId(id) || typeof content !== 'string') return refuse(400, 'This is nothing for a page.');
  if (type === 'text') return { id, type, editable, content };
  if (type !== 'image') return refuse(400, 'This is nothing for a page.');
  if (pos && !isPosition(pos)) refuse(400, 'This is no place for a photo.');
  for (const path of [content, croppedContent]) {
    if (path && !isOwnPhoto(path, uid)) refuse(400, 'This is no photo of yours.');
  }
  return { id, type, editable, content, ...(pos && { pos }), ...(croppedContent && { croppedContent }) };
}

/** A spread, or the cover. Of a part of one, what it lacks comes from `old`. */
export function pageFrom(sent: unknown, uid: string, old?: PhotoBookPage): PhotoBookPage {
  const { id, tId, e, created, updated }: Partial<PhotoBookPage> = { ...old, ...Object(sent) };
  if (typeof id !== 'string' || !isId(tId) || !Array.isArray(e)) return refuse(400, 'This is no page.');
  const elements = e === old?.e ? e : e.map((element) => elementFrom(element, uid));
  return { id, tId, e: elements, ...(created && { created }), ...(updated && { updated }) };
}

type Content = Pick<PhotoBook, 'title' | 'order' | 'metadata' | 'pdfCover' | 'updated'>;

/** What a member may change of a book, laid over what it is. */
export function bookContentFrom(sent: Partial<PhotoBook>, uid: string, old: Partial<PhotoBook>): Content {
  const {
    title = old.title ?? '',
    order = old.order ?? [],
    metadata = {},
    pdfCover,
    updated = old.updated,
  } = sent;
  if (typeof title !== 'string' || !Array.isArray(order) || !order.every(isId) || !isRecord(metadata)) {
    refuse(400, 'This is no photo book.');
  }
  return {
    title,
    order,
    metadata: { ...old.metadata, ...metadata },
    ...((pdfCover || old.pdfCover) && { pdfCover: pageFrom(pdfCover, uid, old.pdfCover) }),
    ...(updated && { updated }),
  };
}
