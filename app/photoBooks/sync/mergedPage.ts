import type { TemplateLayout } from '../layouts/types';
import { emptyPlaces, placeIn } from '../model/building';
import { emptied } from '../model/placing';
import { changedElements, isSameElement, toLocalElement, toLocalPage } from '../model/serverForm';
import type { PhotoBookElement, PhotoBookPage, RemotePage } from '../photoBooks/types';
import { isSameLayout } from './records';

// The phone keeps what the service had of a page at the last certain moment. What differs from that was done since: here,
// where the page of the phone differs, and elsewhere, where that of the service does. While both have the same layout, what
// was done here stays, place by place. If one of them has chosen another layout, that page counts, and the work of the other
// side is done on it again: this photo in place of that one, these words.

/** One page, as both sides have it and had it. */
interface PageStates {
  /** As the service has just answered. */
  answer: PhotoBookPage;
  /** As the member sees it; undefined while it is only at the service. */
  here?: PhotoBookPage;
  /** As the service last confirmed it, with what was sent since and has no answer; undefined when it never did. */
  known?: RemotePage;
  /** As the service had it before each change that was sent since the last reading. */
  earlier?: RemotePage[];
}

/** What the places of a page held before and after somebody's work. */
type Work = [before: PhotoBookElement[], after: PhotoBookElement[]];

const isImage = ({ type, editable }: PhotoBookElement) => type === 'image' && editable !== false;

const isSamePhoto = (one: PhotoBookElement, other: PhotoBookElement) =>
  one.content === other.content && (one.croppedContent ?? '') === (other.croppedContent ?? '');

/** The photos that are only in the first list, wherever they lie. */
const photosOnlyIn = (e: PhotoBookElement[], others: PhotoBookElement[]) =>
  e.filter((one) => isImage(one) && one.content && !others.some((other) => isSamePhoto(one, other)));

const placeOf = ({ id }: PhotoBookElement, e: PhotoBookElement[]) => e.find((element) => element.id === id);

/** Which of the free places takes a photo that somebody has put in. `gone` are the photos that the same work took out. */
function placeFor(
  photo: PhotoBookElement,
  free: PhotoBookElement[],
  gone: PhotoBookElement[],
  wasSent: boolean,
): PhotoBookElement | undefined {
  const replaced = gone.find(({ id, content }) => content === photo.content || id === photo.id);
  // The one that it replaced may lie elsewhere by now: it goes there.
  const itsPlace = replaced && free.find((place) => isSamePhoto(replaced, place));
  if (itsPlace) return itsPlace;
  // That one lies nowhere, though this one was sent: somebody has seen this one and taken it out.
  if (wasSent && replaced) return undefined;
  // Otherwise it keeps its own place, if that is free, or takes the first.
  return placeOf(photo, free) ?? free[0];
}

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
    const target = placeFor(photo, e.filter(isFree), gone, wasSent);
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

/**
 * What both sides began with: the page at the last certain moment, and with it what was sent then, if the answer shows
 * that it has come.
 *
 * Two rules are for notes that an older release has left on the phone: they lack the moment of the layout, and what was
 * sent. The first reading of a book writes its notes anew. So both rules can go once no phone comes from a release whose
 * `RemotePage` had no `sent`.
 */
function baseOf({ sent, ...noted }: RemotePage, answer: PhotoBookPage): RemotePage {
  // The first: the same layout was chosen at the same moment.
  const known = noted.tId === answer.tId ? { updated: answer.updated ?? answer.created, ...noted } : noted;
  if (sent && !isSameLayout(known, sent)) return isSameLayout(answer, sent) ? sent : known;
  const e = known.e.map(({ isUnknown, ...old }) => {
    const now = placeOf(old, answer.e);
    if (!isUnknown || !now || isSameElement(toLocalElement(now), old)) return old;
    // The second: where something was on its way, what the service has now counts as what was there before.
    return (sent && placeOf(old, sent.e)) ?? now;
  });
  return { ...known, e };
}

/** What is unsent of a page stays, everything else follows the service. */
export function mergedPage(
  { answer, here, known, earlier = [] }: PageStates,
  layoutOf: (tId: string) => TemplateLayout | undefined,
): PhotoBookPage {
  /** The answer in the words of the phone. */
  const there = withPlaces(toLocalPage(answer), layoutOf(answer.tId));
  if (!here?.e.length) return there;
  const base = known && baseOf(known, answer);
  // Older releases noted nothing of a page that was on its way.
  if (!base?.tId) return here;
  if (isSameLayout(there, here)) {
    const mine = changedElements(here, base.e);
    const e = here.e.map((one) => (mine.includes(one) ? one : (placeOf(one, there.e) ?? one)));
    return { ...there, e };
  }
  const before = base.e.map(toLocalElement);
  // Who chose another layout there may not have known what was sent just before.
  const unseen = isSameLayout(there, base) ? [] : earlier;
  const whole = unseen.reduce(
    (page, { e }) => withWork(page, [e.map(toLocalElement), before], layoutOf(page.tId), true),
    there,
  );
  return isSameLayout(here, base)
    ? withWork(whole, [before, here.e], layoutOf(whole.tId))
    : withWork(here, [before, whole.e], layoutOf(here.tId));
}
