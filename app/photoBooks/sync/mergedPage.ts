import type { TemplateLayout } from '../layouts/types';
import { emptyPlaces, placeIn } from '../model/building';
import { emptied } from '../model/placing';
import { changedElements, isSameElement, toLocalElement, toLocalPage } from '../model/serverForm';
import type { PhotoBookElement, PhotoBookPage, RemotePage } from '../photoBooks/types';
import type { Change } from './changes';
import { isSameLayout, keyOf } from './records';

// The phone keeps what the service had of a page at the last certain moment. What differs from that was done since: here,
// where the page of the phone differs, and elsewhere, where that of the service does. While both have the same layout, what
// was done here stays, place by place. If one of them has chosen another layout, that page counts, and the work of the other
// side is done on it again: this photo in place of that one, these words.

/** What the places of a page held before and after somebody's work. */
type Work = [before: PhotoBookElement[], after: PhotoBookElement[]];

/**
 * What the service had of pages before each change that was sent since they were read: a new layout from elsewhere may
 * have been made by somebody who did not know of it yet.
 */
let earlier: { key: string; page: RemotePage; at: number }[] = [];

/** In milliseconds. Where a phone slept before it could read again, others know by then. */
const JUST_NOW = 60_000;

export function noteSent({ key, known }: Pick<Change, 'key' | 'known'>): void {
  if (known) earlier.push({ key, page: known, at: Date.now() });
}

/** They count for one reading. */
function takeEarlier(key: string): RemotePage[] {
  const own = earlier.filter((one) => one.key.startsWith(key));
  earlier = earlier.filter((one) => !own.includes(one));
  return own.flatMap(({ page, at }) => (Date.now() - at < JUST_NOW ? page : []));
}

const isImage = ({ type, editable }: PhotoBookElement) => type === 'image' && editable !== false;

const isSamePhoto = (one: PhotoBookElement, other: PhotoBookElement) =>
  one.content === other.content && (one.croppedContent ?? '') === (other.croppedContent ?? '');

/** The photos that are only in the first list, wherever they lie. */
const photosOnlyIn = (e: PhotoBookElement[], others: PhotoBookElement[]) =>
  e.filter((one) => isImage(one) && one.content && !others.some((other) => isSamePhoto(one, other)));

const placeOf = ({ id }: PhotoBookElement, e: PhotoBookElement[]) => e.find((element) => element.id === id);

/** The page with this work done on it. What is done already stays; so does what somebody put over work that was sent. */
function withWork(page: PhotoBookPage, [before, after]: Work, layout?: TemplateLayout, wasSent = false) {
  let e = page.e.map((place) => {
    const isOld = place.type === 'text' && place.content === (placeOf(place, before)?.content ?? '');
    return isOld ? { ...place, content: placeOf(place, after)?.content ?? place.content } : place;
  });
  const gone = photosOnlyIn(before, after);
  const isFree = (place: PhotoBookElement) =>
    isImage(place) && (!place.content || gone.some((photo) => isSamePhoto(photo, place)));
  for (const photo of photosOnlyIn(after, before)) {
    if (e.some((place) => place.content === photo.content && !isFree(place))) continue;
    const free = e.filter(isFree);
    const replaced = gone.find(({ id, content }) => content === photo.content || id === photo.id);
    const target =
      free.find((place) => replaced && isSamePhoto(replaced, place)) ??
      (wasSent && replaced ? undefined : (free.find(({ id }) => id === photo.id) ?? free[0]));
    const template = layout?.elements.find(({ id }) => id === target?.id);
    const filled = template ? placeIn(template, photo) : photo;
    e = e.map((place) => {
      const { id, type, editable } = place;
      return place === target ? { ...filled, id, type, editable } : place;
    });
  }
  return { ...page, e: e.map((place) => (isFree(place) ? { ...place, ...emptied } : place)) };
}

/** A page that came without its places gets those of its layout. */
const withPlaces = (page: PhotoBookPage, layout?: TemplateLayout): PhotoBookPage =>
  page.e.length || !layout ? page : { ...page, e: emptyPlaces(layout) };

/** What the service had at the last certain moment, and with it what was sent then, if that has come without an answer. */
function baseOf({ sent, ...noted }: RemotePage, page: PhotoBookPage): RemotePage {
  // Older releases did not note when a page got its layout.
  const known = noted.tId === page.tId ? { updated: page.updated ?? page.created, ...noted } : noted;
  if (sent && !isSameLayout(known, sent)) return isSameLayout(page, sent) ? sent : known;
  const e = known.e.map(({ isUnknown, ...old }) => {
    const now = placeOf(old, page.e);
    if (!isUnknown || !now || isSameElement(toLocalElement(now), old)) return old;
    // Nor did they note what was there before.
    return (sent && placeOf(old, sent.e)) ?? now;
  });
  return { ...known, e };
}

/** What is unsent of a page stays, everything else follows the service. */
export function mergedPage(
  page: PhotoBookPage,
  here: PhotoBookPage | undefined,
  known: RemotePage | undefined,
  layoutOf: (tId: string) => TemplateLayout | undefined,
): PhotoBookPage {
  const unseen = known ? takeEarlier(keyOf(known.photoBookId, page.id)) : [];
  let there = withPlaces(toLocalPage(page), layoutOf(page.tId));
  if (!here?.e.length) return there;
  const base = known && baseOf(known, page);
  // Older releases noted nothing of a page that was on its way.
  if (!base?.tId) return here;
  if (isSameLayout(there, here)) {
    const mine = changedElements(here, base.e);
    const e = here.e.map((one) => (mine.includes(one) ? one : (placeOf(one, there.e) ?? one)));
    return { ...there, e };
  }
  const before = base.e.map(toLocalElement);
  for (const { e } of isSameLayout(there, base) ? [] : unseen) {
    there = withWork(there, [e.map(toLocalElement), before], layoutOf(there.tId), true);
  }
  return isSameLayout(here, base)
    ? withWork(there, [before, here.e], layoutOf(there.tId))
    : withWork(here, [before, there.e], layoutOf(here.tId));
}
