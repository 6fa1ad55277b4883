/*
 * Serves the sample photos: a list with the newest first, and for each photo a small WebP from the
 * source tree or the full JPEG. The full one is developed when first asked for and put in file
 * storage under its id, where later requests find it. The cloud library uses the same senders and
 * dates.
 */
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { setHours } from 'date-fns/setHours';
import { startOfDay } from 'date-fns/startOfDay';
import { subDays } from 'date-fns/subDays';
import type { Context as Request } from 'hono';
import type { SamplePhoto } from '../../app/platform/photoLibrary/samples';
import type { Files } from '../files';
import { refuse, type Service } from '../requests';
import { develop } from './develop';
import { type SampleShot, shots } from './shots';

const idOf = ({ picture, file }: SampleShot) => `samples/${picture}/${file}`;

/** The days count back from today: there is always something of this month. */
export const takenAt = ({ daysAgo, hour }: Pick<SampleShot, 'daysAgo' | 'hour'>, now: number) =>
  Math.min(setHours(subDays(startOfDay(now), daysAgo), hour).getTime(), now);

const describe = (shot: SampleShot, origin: string, now: number): SamplePhoto => ({
  id: idOf(shot),
  uri: `ph://${idOf(shot)}`,
  thumbnail: `${origin}/cloud/samples/${shot.picture}/small`,
  width: shot.width,
  height: shot.height,
  takenAt: takenAt(shot, now),
  isScreenshot: shot.album === 'Screenshots',
  album: shot.album,
});

export async function sendSmall(c: Request, { picture }: SampleShot) {
  c.header('Cache-Control', 'max-age=86400');
  c.header('Content-Type', 'image/webp');
  return c.body(new Uint8Array(await readFile(join(__dirname, 'small', `${picture}.webp`))));
}

export async function sendPhoto(c: Request, shot: SampleShot, files: Files) {
  // The costly step is skipped when storage has the photo already.
  const kept = files.read(idOf(shot)) ?? (await develop(shot));
  if (!files.get(idOf(shot))) files.put(idOf(shot), kept, 'image/jpeg');
  c.header('Cache-Control', 'max-age=86400');
  // These are JPEG bytes whatever the name says, also for IMG_2836.HEIC and Screenshot_0711.png.
  c.header('Content-Type', 'image/jpeg');
  return c.body(new Uint8Array(kept));
}

/** The photo library of those who look at the app in a browser. */
export const albums: Service = (routes, { files, now }) => {
  routes.get('/', (c) => {
    const { origin } = new URL(c.req.url);
    // A photo never lies in the future: breakfast, of today at 8, is dated 7:00 when the list is
    // asked for at 7:00.
    const photos = shots.map((shot) => describe(shot, origin, now()));
    return c.json(photos.sort((a, b) => b.takenAt - a.takenAt));
  });

  routes.get('/:picture/:file', (c) => {
    const { picture, file } = c.req.param();
    const shot = shots.find((one) => one.picture === picture) ?? refuse(404, 'There is no such photo.');
    // 'small' stands where the file name would. Other names aren't compared, as the picture alone
    // decides which photo is sent.
    return file === 'small' ? sendSmall(c, shot) : sendPhoto(c, shot, files);
  });
};
