interface Shot {
  /** Of the original in the source tree. Each stands in one album. */
  picture: string;
  /** Cameras start again at 0001 after a while: two have the same. */
  file: string;
  /** Pixels on the longer side; the shorter one has three quarters of it. */
  long: number;
  isPortrait?: true;
  daysAgo: number;
  hour: number;
  /** Taken with the camera held upright, and stored on its side. */
  isTurned?: true;
}

/** The sample photos, by album. */
const albums: Record<string, Shot[]> = {
  'Noor is four': [
    { picture: 'cake', file: 'IMG_3258.jpg', long: 4000, daysAgo: 3, hour: 15 },
    {
      picture: 'candles',
      file: 'IMG_3258.jpg',
      long: 4000,
      isPortrait: true,
      daysAgo: 3,
      hour: 15,
      isTurned: true,
    },
    { picture: 'present', file: 'IMG_3257.jpg', long: 2400, daysAgo: 3, hour: 14 },
    { picture: 'chocolate', file: 'IMG_3259.jpg', long: 3000, daysAgo: 3, hour: 16 },
    { picture: 'cupcake', file: 'IMG_3259.jpg', long: 1600, isPortrait: true, daysAgo: 3, hour: 16 },
  ],
  'By the sea': [
    { picture: 'beach', file: 'IMG_3152.jpg', long: 4000, daysAgo: 9, hour: 11 },
    {
      picture: 'lighthouse',
      file: 'IMG_3154.jpg',
      long: 3000,
      isPortrait: true,
      daysAgo: 9,
      hour: 13,
      isTurned: true,
    },
    { picture: 'regatta', file: 'IMG_3155.jpg', long: 2400, isPortrait: true, daysAgo: 9, hour: 14 },
    { picture: 'sailing', file: 'IMG_3157.jpg', long: 3000, daysAgo: 9, hour: 16 },
    { picture: 'parasol', file: 'IMG_3142.jpg', long: 4000, isPortrait: true, daysAgo: 10, hour: 18 },
    { picture: 'sunset', file: 'IMG_3144.jpg', long: 4000, daysAgo: 10, hour: 20 },
    { picture: 'beacon', file: 'IMG_3144.jpg', long: 2000, daysAgo: 10, hour: 20 },
    { picture: 'shore', file: 'IMG_3145.jpg', long: 3000, isPortrait: true, daysAgo: 10, hour: 21 },
  ],
  Amsterdam: [
    { picture: 'noon', file: 'IMG_2983.jpg', long: 3000, isPortrait: true, daysAgo: 19, hour: 12 },
    { picture: 'quay', file: 'IMG_2984.jpg', long: 4000, daysAgo: 19, hour: 13 },
    {
      picture: 'gables',
      file: 'IMG_2985.jpg',
      long: 4000,
      isPortrait: true,
      daysAgo: 19,
      hour: 14,
      isTurned: true,
    },
    { picture: 'canal', file: 'IMG_2990.jpg', long: 3000, daysAgo: 19, hour: 19 },
    { picture: 'reflection', file: 'IMG_2991.jpg', long: 4000, isPortrait: true, daysAgo: 19, hour: 20 },
    { picture: 'bridge', file: 'IMG_2975.jpg', long: 2000, daysAgo: 20, hour: 21 },
    { picture: 'evening', file: 'IMG_2975.jpg', long: 3000, isPortrait: true, daysAgo: 20, hour: 21 },
    { picture: 'windows', file: 'IMG_2976.jpg', long: 2400, daysAgo: 20, hour: 22 },
  ],
  Mountains: [
    { picture: 'lake', file: 'IMG_0001.jpg', long: 4000, daysAgo: 47, hour: 10 },
    { picture: 'pool', file: 'IMG_2506.jpg', long: 3000, isPortrait: true, daysAgo: 47, hour: 11 },
    { picture: 'forest', file: 'IMG_2487.jpg', long: 3000, daysAgo: 48, hour: 9 },
    {
      picture: 'summit',
      file: 'IMG_2491.jpg',
      long: 4000,
      isPortrait: true,
      daysAgo: 48,
      hour: 13,
      isTurned: true,
    },
    { picture: 'ridge', file: 'IMG_2492.jpg', long: 4000, daysAgo: 48, hour: 14 },
    { picture: 'bay', file: 'IMG_2481.jpg', long: 2000, daysAgo: 49, hour: 20 },
    { picture: 'morning', file: 'IMG_2450.jpg', long: 3000, daysAgo: 50, hour: 6 },
    { picture: 'camp', file: 'IMG_2463.jpg', long: 2400, daysAgo: 50, hour: 19 },
  ],
  'Balloon flight': [
    { picture: 'balloons', file: 'IMG_0001.jpg', long: 4000, isPortrait: true, daysAgo: 61, hour: 7 },
    { picture: 'rising', file: 'IMG_2264.jpg', long: 3000, daysAgo: 61, hour: 7 },
    { picture: 'aloft', file: 'IMG_2265.jpg', long: 4000, daysAgo: 61, hour: 8 },
    { picture: 'dunes', file: 'IMG_2265.jpg', long: 2000, daysAgo: 61, hour: 8 },
    { picture: 'desert', file: 'IMG_2266.jpg', long: 3000, isPortrait: true, daysAgo: 61, hour: 9 },
  ],
  'Tulip fields': [
    { picture: 'tulips', file: 'IMG_2013.jpg', long: 4000, daysAgo: 76, hour: 11 },
    { picture: 'windmill', file: 'IMG_2014.jpg', long: 4000, isPortrait: true, daysAgo: 76, hour: 12 },
    { picture: 'mill', file: 'IMG_2022.jpg', long: 3000, isPortrait: true, daysAgo: 76, hour: 20 },
    { picture: 'lavender', file: 'IMG_2005.jpg', long: 3000, daysAgo: 77, hour: 20 },
  ],
  Pets: [
    { picture: 'puppy', file: 'IMG_3286.jpg', long: 3000, daysAgo: 1, hour: 9 },
    {
      picture: 'goodBoy',
      file: 'IMG_3277.jpg',
      long: 4000,
      isPortrait: true,
      daysAgo: 2,
      hour: 17,
      isTurned: true,
    },
    { picture: 'cat', file: 'IMG_3217.jpg', long: 4000, isPortrait: true, daysAgo: 5, hour: 8 },
    { picture: 'dog', file: 'IMG_3100.jpg', long: 3000, isPortrait: true, daysAgo: 12, hour: 10 },
    { picture: 'catFace', file: 'IMG_3075.jpg', long: 2000, daysAgo: 14, hour: 19 },
    { picture: 'tabby', file: 'IMG_2898.jpg', long: 1200, isPortrait: true, daysAgo: 24, hour: 12 },
    { picture: 'brownDog', file: 'IMG_2698.jpg', long: 4000, daysAgo: 36, hour: 16 },
    { picture: 'curious', file: 'IMG_2343.jpg', long: 3000, isPortrait: true, daysAgo: 57, hour: 18 },
  ],
  'At home': [
    { picture: 'breakfast', file: 'IMG_3302.jpg', long: 3000, daysAgo: 0, hour: 8 },
    { picture: 'bouquet', file: 'IMG_3289.jpg', long: 4000, isPortrait: true, daysAgo: 1, hour: 12 },
    { picture: 'fruit', file: 'IMG_3205.jpg', long: 4000, daysAgo: 6, hour: 13 },
    { picture: 'latte', file: 'IMG_3127.HEIC', long: 3000, isPortrait: true, daysAgo: 13, hour: 10 },
    { picture: 'vase', file: 'IMG_2850.jpg', long: 3000, isPortrait: true, daysAgo: 27, hour: 15 },
    { picture: 'coffee', file: 'IMG_2742.jpg', long: 4000, daysAgo: 33, hour: 9 },
    { picture: 'oranges', file: 'IMG_2389.jpg', long: 2000, isPortrait: true, daysAgo: 54, hour: 13 },
    { picture: 'flowers', file: 'IMG_1897.jpg', long: 1200, daysAgo: 83, hour: 14 },
  ],
  Screenshots: [
    {
      picture: 'screenshot',
      file: 'Screenshot_0711.png',
      long: 2400,
      isPortrait: true,
      daysAgo: 11,
      hour: 7,
    },
  ],
};

export interface SampleShot extends Omit<Shot, 'long' | 'isPortrait'> {
  album: string;
  /** In pixels, upright. */
  width: number;
  height: number;
}

const describe = ({ long, isPortrait, ...shot }: Shot, album: string): SampleShot => {
  const short = (long * 3) / 4;
  return { ...shot, album, width: isPortrait ? short : long, height: isPortrait ? long : short };
};

export const shots = Object.entries(albums).flatMap(([album, taken]) =>
  taken.map((shot) => describe(shot, album)),
);
