import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { TextElement } from '../../app/photoBooks/layouts/types';
import { isLegacyPhotoBookFromStories } from '../../app/photoBooks/model/bookKinds';
import type { PhotoBookStamp } from '../../app/photoBooks/photoBooks/types';
import { version } from '../../package.json';
import { shots } from '../albums/shots';
import type { Context } from '../context';
import { thumbnailOf } from '../files';
import { createPage, createPhotoBook } from './changes';
import { layoutOf, pageWith, type StoredPhoto } from './filling';
import { spreads } from './layouts/spreads';

interface DemoBook {
  title: string;
  subtitle: string;
  /** The sample photo on the cover. */
  cover: string;
  /** The layouts of its spreads, which show their own samples. */
  layouts: string[];
  /** Of the app that made it. */
  v?: string;
  /** Whether its last spread still waits for photos. */
  isBegun?: true;
}

/** What the demo member is making, has ordered, and has kept from the first version of the app. */
export const demoBooks = {
  begun: {
    title: 'Into the hills',
    subtitle: 'Five days and one tent',
    cover: 'summit',
    layouts: ['24', '08', '09', '23', '26', '16'],
    isBegun: true,
  },
  ordered: {
    title: 'Summer by the sea',
    subtitle: 'Zeeland',
    cover: 'beach',
    layouts: ['02', '20', '14', '15', '22', '31', '28', '11', '27'],
  },
  old: { title: 'Our zoo', subtitle: 'All of them', cover: 'puppy', layouts: ['18', '19'], v: '3.10.0.412' },
} satisfies Record<string, DemoBook>;

const read = (folder: string, file: string) => readFileSync(join(__dirname, '../albums', folder, file));

/** As they lie in the source tree: to make photos of them would take longer than the rest of the start. */
function storePhoto({ files }: Context, uid: string, bookId: string, picture: string): StoredPhoto {
  const { width = 1, height = 1 } = shots.find((shot) => shot.picture === picture) ?? {};
  const originalRef = `user/${uid}/photobookpictures/${bookId}/${crypto.randomUUID()}.jpg`;
  files.put(originalRef, read('originals', `${picture}.avif`), 'image/avif');
  files.put(thumbnailOf(originalRef), read('small', `${picture}.webp`), 'image/webp');
  const scale = 1280 / Math.max(width, height);
  return { originalRef, metadata: { width: width * scale, height: height * scale } };
}

/** Makes one of them, and says its id. */
export function makeDemoBook(
  context: Context,
  uid: string,
  { title, subtitle, cover, layouts, v = version, isBegun }: DemoBook,
): string {
  const id = crypto.randomUUID();
  const photoOf = (picture: string) => storePhoto(context, uid, id, picture);
  const stamp: PhotoBookStamp = { date: {}, platform: 'ios', v };
  const form = isLegacyPhotoBookFromStories({ created: stamp }) ? 'mobile-portrait' : 'pdf-square';
  const layoutFor = (layoutId: string) => layoutOf(layoutId)[form] ?? layoutOf(layoutId)['pdf-square'];
  const words: Record<string, string> = { 'text-01': title, 'text-02': subtitle };
  createPhotoBook(context, uid, {
    id,
    title: title.toUpperCase(),
    metadata: { style: 'classic' },
    created: stamp,
    updated: stamp,
    pdfCover: pageWith('', layoutFor('classic2-cover'), {
      photos: [photoOf(cover)],
      textFor: (place) => words[place.id],
    }),
  });
  for (const layout of layouts) {
    const layoutId = `classic-page-${layout}`;
    const samples = spreads[layoutId]?.samples.split(' ') ?? [];
    const shown = isBegun && layout === layouts.at(-1) ? samples.slice(0, 1) : samples;
    const filling = { photos: shown.map(photoOf), textFor: ({ content }: TextElement) => content };
    createPage(context, uid, id, pageWith(crypto.randomUUID(), layoutFor(layoutId), filling));
  }
  return id;
}
