/*
 * Answers like the cloud photo service, with every fourth sample photo. The list comes in pages,
 * newest first, to holders of a token from a Google sign-in; each item's address then leads to its
 * picture, large or small, through the senders of the sample library.
 */
import type { MediaItem, MediaPage } from '../../app/platform/cloudPhotos/client';
import { refuse, type Service } from '../requests';
import type { AccountToken } from '../services/accountSheets';
import { sendPhoto, sendSmall, takenAt } from './service';
import { type SampleShot, shots } from './shots';

/** Some of the sample photos are with the service too. */
const kept = shots.filter((_, index) => index % 4 === 0);

/** The other side of the cloud photo library, for whoever signed in with Google. */
export const cloudLibrary: Service = (routes, { files, now, signing }) => {
  const describe = ({ picture, file, ...shot }: SampleShot, origin: string): MediaItem => ({
    id: picture,
    filename: file,
    baseUrl: `${origin}/cloud/photo-library/items/${picture}`,
    mediaMetadata: {
      width: String(shot.width),
      height: String(shot.height),
      creationTime: new Date(takenAt(shot, now())).toISOString(),
    },
  });

  routes.get('/mediaItems', (c) => {
    const token = c.req.header('authorization')?.replace(/^Bearer /, '') ?? '';
    if (signing.read<AccountToken>(token)?.provider !== 'google.com') refuse(401, 'UNAUTHENTICATED');
    const start = Number(c.req.query('pageToken'));
    // The page token is a position in the list, and an empty one counts as 0. With 14 photos and
    // pages of 10, the first answer hands out '10' and the second has four photos and no token.
    const end = start + Number(c.req.query('pageSize'));
    const { origin } = new URL(c.req.url);
    const newest = [...kept].sort((a, b) => a.daysAgo - b.daysAgo);
    return c.json({
      mediaItems: newest.slice(start, end).map((shot) => describe(shot, origin)),
      nextPageToken: end < newest.length ? String(end) : undefined,
    } satisfies MediaPage);
  });

  routes.get('/items/:item', async (c) => {
    const [picture, size] = c.req.param('item').split('=');
    // 'beach=d' asks for the full photo; any other ending, or none, gives the small one.
    const shot = kept.find((one) => one.picture === picture) ?? refuse(404, 'NOT_FOUND');
    return size === 'd' ? sendPhoto(c, shot, files) : sendSmall(c, shot);
  });
};
