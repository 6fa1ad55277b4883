import { join } from 'node:path';
import sharp from 'sharp';
import { addressOf, expo, folder, isIPhone, type LibraryPhoto, phone } from './phone';

/** The member takes a photo. */
export async function takePhoto(filename: string): Promise<void> {
  const file = join(folder('DCIM'), filename);
  const size = { width: 1600, height: 1200 };
  const number = phone.photos.length + 1;
  const background = { r: (number * 47) % 256, g: 120, b: 160 };
  await sharp({ create: { ...size, channels: 3, background } })
    .jpeg()
    .toFile(file);
  const id = isIPhone ? `${number}/L0/001` : String(number);
  // Android does not write it as an address.
  const uri = isIPhone ? `ph://${id}` : `file://${file}`;
  const time = Date.now();
  phone.photos.push({ id, uri, file, ...size, creationTime: time, modificationTime: time });
}

export const access = async () => ({ granted: true, accessPrivileges: 'all' });

interface Query {
  first: number;
  after?: string;
  sortBy: string[];
  createdAfter?: number;
  createdBefore?: number;
}

export class MediaLibrary extends expo.NativeModule {
  MediaType = { photo: 'photo' };
  SortBy = { creationTime: 'creationTime', modificationTime: 'modificationTime' };
  getAlbumsAsync = async () => [{ id: '1', title: 'Camera' }];

  async getAssetsAsync({ first, after, sortBy, createdAfter, createdBefore }: Query) {
    const isInTime = ({ creationTime }: LibraryPhoto) =>
      creationTime > (createdAfter ?? 0) && creationTime < (createdBefore ?? Infinity);
    const found = phone.photos.filter((photo) => !(createdAfter || createdBefore) || isInTime(photo));
    for (const order of sortBy.toReversed()) {
      const [field, direction] = order.split(' ') as ['creationTime' | 'modificationTime', string];
      // What is not known comes before everything else.
      const placeOf = (photo: LibraryPhoto) => photo[field] || Number.MIN_SAFE_INTEGER;
      found.sort((a, b) => (direction === 'ASC' ? placeOf(a) - placeOf(b) : placeOf(b) - placeOf(a)));
    }
    // iPhones go on after a photo, Androids at a place.
    const start = !after ? 0 : isIPhone ? found.findIndex(({ id }) => id === after) + 1 : Number(after);
    const end = Math.min(start + first, found.length);
    return {
      assets: found.slice(start, end),
      totalCount: found.length,
      hasNextPage: end < found.length,
      endCursor: isIPhone ? found[end - 1]?.id : String(end),
    };
  }
}

/** Of the newer half of the package. */
export class Asset extends expo.SharedObject {
  constructor(readonly id: string) {
    super();
  }
  async getUri(): Promise<string> {
    const photo = phone.photos.find(({ uri }) => uri === this.id);
    if (!photo) throw new Error(`There is no photo ${this.id}`);
    return addressOf(photo.file);
  }
}
