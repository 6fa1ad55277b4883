import type {
  ImagePosition,
  PhotoBookElement,
  PhotoBookPage,
  PhotoBookPhoto,
  RemoteElement,
} from '../photoBooks/types';
import { getPhotoIdentifierFromRef } from './photoPaths';

type Photos = Record<string, PhotoBookPhoto>;

const identifiers = new Map<string, string>();

/** Drawing and comparing ask for the same paths again and again. */
function identifierOf(path: string): string {
  const known = identifiers.get(path);
  if (known !== undefined) return known;
  const identifier = getPhotoIdentifierFromRef(path);
  identifiers.set(path, identifier);
  return identifier;
}

/** While the service makes a book it names no photos yet. */
const PREPARING = 'preparing';

/** Older releases wrote scheme and bucket before some paths. The service refuses them. */
export const pathIn = (content: string): string => content.replace(/^\w+:\/\/[^/]+\//, '');

/** A photo that lies where the device has no name for it goes by its path. */
const localContent = (content: string) =>
  content && content !== PREPARING ? identifierOf(pathIn(content)) || pathIn(content) : content;

/** What belongs to the layout stays with the device. */
const isOwn = ({ editable }: PhotoBookElement) => editable !== false;

/** A crop fills its place by itself; the size of the photo stays known. */
const sentPosition = ({ pos, croppedContent }: PhotoBookElement): ImagePosition | undefined =>
  pos && croppedContent ? { ...pos, x: 0, y: 0, r: 0, scale: 1 } : pos;

/** Whether the storage has all that a place shows. */
export function isStored({ content, croppedContent = '' }: PhotoBookElement, photos: Photos): boolean {
  const { remoteReference, unsentCrops = [] } = photos[content] ?? {};
  return remoteReference !== undefined && !unsentCrops.some((name) => croppedContent.endsWith(`/${name}`));
}

/** As the service keeps it. A photo that is not in the storage yet leaves its place empty. */
export function toRemoteElement(element: PhotoBookElement, photos: Photos): PhotoBookElement {
  const { id, type, content, croppedContent } = element;
  if (type === 'text') return { id, type, editable: true, content };
  const pos = sentPosition(element);
  const place: PhotoBookElement = { id, type, editable: true, content: '', ...(pos && { pos }) };
  if (!content || !isStored(element, photos)) return place;
  return {
    ...place,
    content: photos[content]?.remoteReference ?? '',
    ...(croppedContent && { croppedContent }),
  };
}

export const toRemoteElements = ({ e }: Pick<PhotoBookPage, 'e'>, photos: Photos): PhotoBookElement[] =>
  e.filter(isOwn).map((element) => toRemoteElement(element, photos));

export function toLocalElement(element: PhotoBookElement): PhotoBookElement {
  return element.type === 'text' ? element : { ...element, content: localContent(element.content) };
}

export const toLocalPage = (page: PhotoBookPage): PhotoBookPage => ({
  ...page,
  e: page.e.map(toLocalElement),
});

const sides = ['x', 'y', 'r', 'scale', 'width', 'height'] as const;

/** Whether the service has a place as it is here. */
export function isSameElement(element: PhotoBookElement, remote?: RemoteElement): boolean {
  if (!remote) return !element.content;
  if (remote.isUnknown) return false;
  if (element.type === 'text' || !element.content) return element.content === remote.content;
  if (element.content !== localContent(remote.content)) return false;
  if ((element.croppedContent ?? '') !== (remote.croppedContent ?? '')) return false;
  const [here, there] = [sentPosition(element), sentPosition(remote)];
  return sides.every((side) => here?.[side] === there?.[side]);
}

/** The places of a page that differ from what the service has. */
export const changedElements = (
  page: Pick<PhotoBookPage, 'e'>,
  remote: RemoteElement[],
): PhotoBookElement[] =>
  page.e.filter(
    (element) =>
      isOwn(element) &&
      !isSameElement(
        element,
        remote.find(({ id }) => id === element.id),
      ),
  );
