/**
 * Holds the sample photos as data and turns them into one flat list when the module loads. Entries
 * are written down by album with the length of one side and a time relative to today; the list
 * gives each its album's name and both its sides. `picture` is the key: it names the files in the
 * source tree, and lookups take the first match, so it must not occur twice. `file` may, as
 * IMG_0001.jpg does for lake and balloons.
 */
interface Shot {
  /** Of the original in the source tree. Each stands in one album. */
  picture: string;
  /** Cameras start again at 0001 after a while: two have the same. */
  file: string;
  /** Pixels on the longer side; the shorter one has three quarters of it. */
  long: number;
  /**
   * Left out for a landscape photo, as the type allows no false. It says how the photo looks, not
   * how it is stored: regatta is a portrait stored upright, while gables is a portrait stored on
   * its side and has `isTurned` as well.
   */
  isPortrait?: true;
  /**
   * Whole calendar days before today, with 0 for today itself. On 10 May a 3 means 7 May, whatever
   * the time of day, so the photos never grow older.
   */
  daysAgo: number;
  /**
   * On the 24-hour clock, in the time zone the backend runs in. Keep it from 0 to 23: 24 would
   * roll over into the next day, and the photo would sort under the wrong date.
   */
  hour: number;
  /** Taken with the camera held upright, and stored on its side. */
  isTurned?: true;
}

/** The sample photos, by album. */
const albums: Record<string, Shot[]> = {
  'Noor is four': [
    { picture: 'cake', file: 'IMG_2925.jpg', long: 4000, daysAgo: 3, hour: 15 },
    {
      picture: 'candles',
      file: 'IMG_2914.jpg',
      long: 2400,
      isPortrait: true,
      daysAgo: 3,
      hour: 15,
      isTurned: true,
    },
    { picture: 'present', file: 'IMG_2907.jpg', long: 1800, daysAgo: 3, hour: 14 },
    { picture: 'chocolate', file: 'IMG_2943.jpg', long: 2000, daysAgo: 3, hour: 16 },
    { picture: 'cupcake', file: 'IMG_2932.jpg', long: 1400, isPortrait: true, daysAgo: 3, hour: 16 },
  ],
  'By the sea': [
    { picture: 'beach', file: 'IMG_2871.jpg', long: 4000, daysAgo: 9, hour: 11 },
    {
      picture: 'lighthouse',
      file: 'IMG_2874.jpg',
      long: 2000,
      isPortrait: true,
      daysAgo: 9,
      hour: 13,
      isTurned: true,
    },
    { picture: 'regatta', file: 'IMG_2881.jpg', long: 1800, isPortrait: true, daysAgo: 9, hour: 14 },
    { picture: 'sailing', file: 'IMG_2888.jpg', long: 2000, daysAgo: 9, hour: 16 },
    { picture: 'parasol', file: 'IMG_2855.jpg', long: 2400, isPortrait: true, daysAgo: 10, hour: 18 },
    { picture: 'sunset', file: 'IMG_2860.jpg', long: 2400, daysAgo: 10, hour: 20 },
    { picture: 'beacon', file: 'IMG_2865.jpg', long: 1600, daysAgo: 10, hour: 20 },
    { picture: 'shore', file: 'IMG_2868.jpg', long: 2000, isPortrait: true, daysAgo: 10, hour: 21 },
  ],
  Amsterdam: [
    { picture: 'noon', file: 'IMG_2804.jpg', long: 2000, isPortrait: true, daysAgo: 19, hour: 12 },
    { picture: 'quay', file: 'IMG_2815.jpg', long: 2400, daysAgo: 19, hour: 13 },
    {
      picture: 'gables',
      file: 'IMG_2820.jpg',
      long: 4000,
      isPortrait: true,
      daysAgo: 19,
      hour: 14,
      isTurned: true,
    },
    { picture: 'canal', file: 'IMG_2823.jpg', long: 2000, daysAgo: 19, hour: 19 },
    { picture: 'reflection', file: 'IMG_2826.jpg', long: 2400, isPortrait: true, daysAgo: 19, hour: 20 },
    { picture: 'bridge', file: 'IMG_2786.jpg', long: 1600, daysAgo: 20, hour: 21 },
    { picture: 'evening', file: 'IMG_2781.jpg', long: 2000, isPortrait: true, daysAgo: 20, hour: 21 },
    { picture: 'windows', file: 'IMG_2793.jpg', long: 1800, daysAgo: 20, hour: 22 },
  ],
  Mountains: [
    { picture: 'lake', file: 'IMG_0001.jpg', long: 4000, daysAgo: 47, hour: 10 },
    { picture: 'pool', file: 'IMG_2746.jpg', long: 2000, isPortrait: true, daysAgo: 47, hour: 11 },
    { picture: 'forest', file: 'IMG_2716.jpg', long: 2000, daysAgo: 48, hour: 9 },
    {
      picture: 'summit',
      file: 'IMG_2721.jpg',
      long: 2400,
      isPortrait: true,
      daysAgo: 48,
      hour: 13,
      isTurned: true,
    },
    { picture: 'ridge', file: 'IMG_2724.jpg', long: 2400, daysAgo: 48, hour: 14 },
    { picture: 'bay', file: 'IMG_2711.jpg', long: 1600, daysAgo: 49, hour: 20 },
    { picture: 'morning', file: 'IMG_2691.jpg', long: 2000, daysAgo: 50, hour: 6 },
    { picture: 'camp', file: 'IMG_2702.jpg', long: 1800, daysAgo: 50, hour: 19 },
  ],
  'Balloon flight': [
    { picture: 'balloons', file: 'IMG_0001.jpg', long: 2400, isPortrait: true, daysAgo: 61, hour: 7 },
    { picture: 'rising', file: 'IMG_2650.jpg', long: 2000, daysAgo: 61, hour: 7 },
    { picture: 'aloft', file: 'IMG_2665.jpg', long: 2400, daysAgo: 61, hour: 8 },
    { picture: 'dunes', file: 'IMG_2662.jpg', long: 1600, daysAgo: 61, hour: 8 },
    { picture: 'desert', file: 'IMG_2670.jpg', long: 2000, isPortrait: true, daysAgo: 61, hour: 9 },
  ],
  'Tulip fields': [
    { picture: 'tulips', file: 'IMG_2625.jpg', long: 2400, daysAgo: 76, hour: 11 },
    { picture: 'windmill', file: 'IMG_2634.jpg', long: 2400, isPortrait: true, daysAgo: 76, hour: 12 },
    { picture: 'mill', file: 'IMG_2645.jpg', long: 2000, isPortrait: true, daysAgo: 76, hour: 20 },
    { picture: 'lavender', file: 'IMG_2620.jpg', long: 2000, daysAgo: 77, hour: 20 },
  ],
  Pets: [
    { picture: 'puppy', file: 'IMG_2953.jpg', long: 2000, daysAgo: 1, hour: 9 },
    {
      picture: 'goodBoy',
      file: 'IMG_2950.jpg',
      long: 2400,
      isPortrait: true,
      daysAgo: 2,
      hour: 17,
      isTurned: true,
    },
    { picture: 'cat', file: 'IMG_2900.jpg', long: 2400, isPortrait: true, daysAgo: 5, hour: 8 },
    { picture: 'dog', file: 'IMG_2845.jpg', long: 2000, isPortrait: true, daysAgo: 12, hour: 10 },
    { picture: 'catFace', file: 'IMG_2833.jpg', long: 1600, daysAgo: 14, hour: 19 },
    { picture: 'tabby', file: 'IMG_2774.jpg', long: 1200, isPortrait: true, daysAgo: 24, hour: 12 },
    { picture: 'brownDog', file: 'IMG_2755.jpg', long: 2400, daysAgo: 36, hour: 16 },
    { picture: 'curious', file: 'IMG_2677.jpg', long: 2000, isPortrait: true, daysAgo: 57, hour: 18 },
  ],
  'At home': [
    { picture: 'breakfast', file: 'IMG_2971.jpg', long: 2000, daysAgo: 0, hour: 8 },
    { picture: 'bouquet', file: 'IMG_2960.jpg', long: 2400, isPortrait: true, daysAgo: 1, hour: 12 },
    { picture: 'fruit', file: 'IMG_2891.jpg', long: 2400, daysAgo: 6, hour: 13 },
    { picture: 'latte', file: 'IMG_2836.HEIC', long: 2000, isPortrait: true, daysAgo: 13, hour: 10 },
    { picture: 'vase', file: 'IMG_2771.jpg', long: 2000, isPortrait: true, daysAgo: 27, hour: 15 },
    { picture: 'coffee', file: 'IMG_2760.jpg', long: 2400, daysAgo: 33, hour: 9 },
    { picture: 'oranges', file: 'IMG_2684.jpg', long: 1600, isPortrait: true, daysAgo: 54, hour: 13 },
    { picture: 'flowers', file: 'IMG_2611.jpg', long: 1200, daysAgo: 83, hour: 14 },
  ],
  Screenshots: [
    {
      picture: 'screenshot',
      file: 'Screenshot_0711.png',
      long: 1800,
      isPortrait: true,
      daysAgo: 11,
      hour: 7,
    },
  ],
};

/**
 * What other modules work with. The long side and the portrait mark are exchanged for a width and
 * a height, so that nobody else has to combine them.
 */
export interface SampleShot extends Omit<Shot, 'long' | 'isPortrait'> {
  album: string;
  /** In pixels, upright. */
  width: number;
  /**
   * For a turned photo the stored file has the two sides the other way round. Summit is 1800 by
   * 2400 here, and its file is 2400 by 1800 with a mark that turns it back.
   */
  height: number;
}

/**
 * Whatever isn't taken out by name is passed on, and the type above follows suit: a field added to
 * Shot reaches the users of the list without a change here.
 */
const describe = ({ long, isPortrait, ...shot }: Shot, album: string): SampleShot => {
  // The long side must be a multiple of four, as sharp takes only whole pixels: 1800 gives 1350,
  // but 1402 would give 1051.5. Cake, 4000 and no portrait, becomes 4000 by 3000; cupcake, 1400
  // and a portrait, becomes 1050 by 1400.
  const short = (long * 3) / 4;
  return { ...shot, album, width: isPortrait ? short : long, height: isPortrait ? long : short };
};

/**
 * The order is that of the albums above and of the entries in them, not of the dates; whoever
 * wants the newest first sorts a copy. The position matters too: the cloud library takes the
 * photos at 0, 4, 8 and so on, which are cake, cupcake and sailing. An entry put in or moved
 * further up changes which ones it has.
 */
export const shots = Object.entries(albums).flatMap(([album, taken]) =>
  taken.map((shot) => describe(shot, album)),
);
