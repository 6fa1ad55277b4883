import type { TemplateLayout } from '../layouts/types';
import { emptyPlaces, placeIn } from '../model/building';
import { changedElements, toLocalElement, toLocalPage } from '../model/serverForm';
import { momentOf } from '../model/stamps';
import type { PhotoBookElement, PhotoBookPage, RemotePage } from '../photoBooks/types';
import type { Change } from './changes';
import { keyOf } from './records';

/** In milliseconds: a new layout from elsewhere may have been made by somebody who did not know of this yet. */
const JUST_NOW = 10_000;

/** What places held before something else was sent from here. */
let replacements: { key: string; content: string; at: number }[] = [];

const recentReplacements = () => replacements.filter(({ at }) => Date.now() - at < JUST_NOW);

export function noteSent({ replaced = {} }: Pick<Change, 'replaced'>): void {
  const at = Date.now();
  const added = Object.entries(replaced).map(([key, content]) => ({ key, content, at }));
  replacements = [...recentReplacements(), ...added];
}

/** What somebody has put into a place, and what was there before. */
interface Moved {
  element: PhotoBookElement;
  before?: string;
}

const contentOf = (elements: PhotoBookElement[], id: string) =>
  elements.find((element) => element.id === id)?.content;

/**
 * What was cut out of a photo follows it. A new photo goes where the one is that it replaces, and otherwise into a free
 * place.
 */
function placeFor({ element, before }: Moved, elements: PhotoBookElement[]): PhotoBookElement | undefined {
  if (element.type === 'text') return elements.find(({ id, type }) => id === element.id && type === 'text');
  const images = elements.filter(({ type, editable }) => type === 'image' && editable !== false);
  const placeOf = (photo = '') => (photo ? images.find(({ content }) => content === photo) : undefined);
  const taken = placeOf(element.content) ?? placeOf(before);
  if (taken || !element.content) return taken;
  const free = images.filter(({ content }) => !content);
  return free.find(({ id }) => id === element.id) ?? free[0];
}

/** The page with what was put into its places while it had another layout. */
function withMoved(page: PhotoBookPage, moved: Moved[], layout?: TemplateLayout): PhotoBookPage {
  let { e } = page;
  for (const one of moved) {
    const old = placeFor(one, e);
    if (!old) continue;
    const isHere = old.type === 'image' && old.content === one.element.content;
    if (isHere && !one.element.croppedContent) continue;
    const place = layout?.elements.find(({ id }) => id === old.id);
    const { content, croppedContent, pos } = one.element;
    const filled =
      place && old.type === 'image' ? placeIn(place, one.element) : { content, croppedContent, pos };
    e = e.map((element) =>
      element === old ? { id: old.id, type: old.type, editable: old.editable, ...filled } : element,
    );
  }
  return { ...page, e };
}

/** Two states of a page on one layout: `mine` stays as it is here, everything else is as there. */
function joined(here: PhotoBookPage, there: PhotoBookPage, mine: PhotoBookElement[]): PhotoBookPage {
  // While what was cut out of a photo is on its way, the photo may come into another place there.
  const isMoved = ({ type, content }: PhotoBookElement) =>
    type === 'image' && content !== '' && mine.some((element) => element.content === content);
  const e = here.e.map((element) => {
    const other = there.e.find(({ id }) => id === element.id);
    if (!other || mine.includes(element)) return element;
    return other.content !== element.content && isMoved(other) ? element : other;
  });
  return { ...there, e };
}

/** Pages are stamped when they get a layout. */
const replacedAt = ({ created, updated = created }: PhotoBookPage) => momentOf(updated);

/** A page that came without its places gets those of its layout. */
const withPlaces = (page: PhotoBookPage, layout?: TemplateLayout): PhotoBookPage =>
  page.e.length || !layout ? page : { ...page, e: emptyPlaces(layout) };

/**
 * What is unsent of a page stays, place by place; everything else follows the service. `known` is what the service had
 * when it was last asked.
 */
export function mergedPage(
  page: PhotoBookPage,
  here: PhotoBookPage | undefined,
  known: RemotePage | undefined,
  layoutOf: (tId: string) => TemplateLayout | undefined,
): PhotoBookPage {
  const there = withPlaces(toLocalPage(page), layoutOf(page.tId));
  if (!here?.e.length) return there;
  const unsent = changedElements(here, known?.e ?? []);
  const isThere = (photo: string) =>
    there.e.some(({ type, content }) => type === 'image' && content === photo);
  // Anything else there is newer than what was sent from here. Photos may have moved to other places.
  const overtaken = ({ id, type, content }: PhotoBookElement) =>
    recentReplacements().find(({ key, content: before }) => {
      if (key !== keyOf(known?.photoBookId ?? '', here.id, id)) return false;
      if (type === 'image' && before) return isThere(before);
      return before === (contentOf(there.e, id) ?? '') && !isThere(content);
    });
  const before = (known?.e ?? []).map(toLocalElement);
  const wasReplaced = here.tId !== there.tId || replacedAt(there) > replacedAt(here);
  if (wasReplaced && known?.tId === here.tId) {
    const moved = here.e.flatMap((element): Moved[] => {
      if (unsent.includes(element)) return [{ element, before: contentOf(before, element.id) }];
      const replaced = overtaken(element);
      return replaced ? [{ element, before: replaced.content }] : [];
    });
    return withMoved(there, moved, layoutOf(there.tId));
  }
  if (here.tId === there.tId) {
    // Both may have got the same one.
    const isOther = replacedAt(there) !== replacedAt(here);
    const isElsewhere = ({ id, content }: PhotoBookElement) =>
      content !== contentOf(there.e, id) && isThere(content);
    const mine = here.e.filter(
      (element) => unsent.includes(element) || (isOther && !isElsewhere(element) && overtaken(element)),
    );
    return joined(here, there, mine);
  }
  // The layout was changed here: only what is new there comes along.
  const isNew = ({ id, type, content }: PhotoBookElement) =>
    type === 'text'
      ? content !== contentOf(before, id)
      : !before.some((element) => element.content === content);
  const moved = known?.tId
    ? there.e.filter(isNew).map((element) => ({ element, before: contentOf(before, element.id) }))
    : [];
  return withMoved(here, moved, layoutOf(here.tId));
}
