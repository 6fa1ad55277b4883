export interface Shot {
  /** Of the original in the source tree. */
  picture: string;
  file: string;
  album: string;
  /** Pixels, upright. */
  size: [width: number, height: number];
  daysAgo: number;
  hour: number;
  /** Taken with the camera held upright, and stored on its side. */
  isTurned?: true;
}

export const shots: Shot[] = [
  { picture: 'beach', file: 'IMG_1000.jpg', album: 'By the sea', size: [2000, 1500], daysAgo: 0, hour: 9 },
  { picture: 'beach2', file: 'IMG_1001.jpg', album: 'By the sea', size: [2000, 1500], daysAgo: 3, hour: 10 },
  { picture: 'beach3', file: 'IMG_1002.jpg', album: 'By the sea', size: [1500, 2000], daysAgo: 6, hour: 11 },
  {
    picture: 'dunes2',
    file: 'IMG_1003.jpg',
    album: 'Up in the air',
    size: [1500, 2000],
    daysAgo: 9,
    hour: 12,
  },
  { picture: 'hills', file: 'IMG_1004.jpg', album: 'Mountains', size: [2000, 1500], daysAgo: 12, hour: 13 },
  { picture: 'lake', file: 'IMG_1005.jpg', album: 'Mountains', size: [2000, 1500], daysAgo: 15, hour: 14 },
  { picture: 'lake3', file: 'IMG_1006.jpg', album: 'Mountains', size: [1500, 2000], daysAgo: 18, hour: 15 },
  { picture: 'peaks', file: 'IMG_1007.jpg', album: 'Mountains', size: [2000, 1500], daysAgo: 21, hour: 16 },
  {
    picture: 'peaks2',
    file: 'IMG_1008.jpg',
    album: 'Up in the air',
    size: [2000, 1500],
    daysAgo: 24,
    hour: 17,
  },
  { picture: 'sea', file: 'IMG_1009.jpg', album: 'By the sea', size: [2000, 1500], daysAgo: 27, hour: 18 },
  { picture: 'tulips', file: 'IMG_1010.jpg', album: 'A day out', size: [2000, 1500], daysAgo: 30, hour: 9 },
  { picture: 'tulips2', file: 'IMG_1011.jpg', album: 'A day out', size: [1500, 2000], daysAgo: 33, hour: 10 },
  {
    picture: 'valley',
    file: 'IMG_1012.jpg',
    album: 'Up in the air',
    size: [1500, 2000],
    daysAgo: 36,
    hour: 11,
  },
];
