import { getFirebaseReferenceKeyFromUrl } from '@/core/backend/memberFiles';
import { translate } from '@/core/texts/translate';
import type { InboxPhoto, MomentSelectorOptions } from '@/media/photoSelector/types';
import type { LibraryAlbum, LibraryPhoto, PhotoQuery } from '@/platform/photoLibrary/types';
import type { Heading } from './rows';

/** A set of photos to choose from: an album of the library, a time, or the inbox. */
export interface Shelf {
  id: string;
  title: string;
  /** Which photos of the library it holds. */
  query?: PhotoQuery;
  /** Of the inbox. */
  photos?: LibraryPhoto[];
  /** The access to the member's cloud library. */
  cloudToken?: string;
  /** Its photos are fetched when they are chosen. */
  origin?: 'inbox' | 'google';
  heading?: Heading;
  takesFiles?: true;
  isEmpty?: boolean;
}

export const INBOX = 'inbox';

/** "DD-MM-YYYY", as the start of that day or of one after it. */
function readDay(text: string, daysLater = 0): number {
  const [day = 1, month = 1, year = 0] = text.split('-').map(Number);
  return new Date(year, month - 1, day + daysLater).getTime();
}

const inboxPhoto = ({ uri, url, thumbUrl }: InboxPhoto): LibraryPhoto => ({
  // Its address carries a key that changes. A copy of the photo may take the id for its name.
  id: getFirebaseReferenceKeyFromUrl(url).replaceAll('/', '-'),
  uri,
  thumbnail: thumbUrl,
  width: 0,
  height: 0,
  takenAt: 0,
});

/** The photos that the opening asks for stand first. */
export function shelvesOf(
  { monthLabel, startDate, endDate, inboxPhotos = [], googleAccessToken }: MomentSelectorOptions,
  albums: LibraryAlbum[],
): Shelf[] {
  const asked: Shelf[] =
    startDate && endDate
      ? [
          {
            id: 'asked',
            title: monthLabel,
            query: { takenFrom: readDay(startDate), takenUntil: readDay(endDate, 1) },
            heading: 'days',
          },
        ]
      : [];
  const cloudLibrary: Shelf[] = googleAccessToken
    ? [
        {
          id: 'cloud',
          title: translate('app_momentSelector:PhotoSelector.cloudLibrary'),
          cloudToken: googleAccessToken,
          origin: 'google',
          heading: 'month',
        },
      ]
    : [];
  return [
    ...asked,
    {
      id: 'all',
      title: translate('app_momentSelector:PhotoSelector.allPhotos'),
      query: {},
      heading: 'month',
    },
    {
      id: INBOX,
      title: translate('app_momentSelector:PhotoSelector.inbox'),
      photos: inboxPhotos.map(inboxPhoto),
      origin: 'inbox',
      isEmpty: !inboxPhotos.length,
    },
    ...cloudLibrary,
    ...albums.map(
      ({ id, title, count, takesFiles }): Shelf => ({
        id: `album ${id}`,
        title: takesFiles ? translate('app_momentSelector:PhotoSelector.computer') : title,
        query: { album: id },
        heading: takesFiles ? undefined : 'month',
        takesFiles,
        isEmpty: count === 0,
      }),
    ),
  ];
}
