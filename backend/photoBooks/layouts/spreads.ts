import {
  type Box,
  framed,
  fullPage,
  gridOfFour,
  lying,
  sideBySide,
  stacked,
  story,
  tiles,
  title,
  told,
  twoOverWide,
  upright,
  wideOverTwo,
  withCaption,
} from './boxes';

export interface SpreadPlan {
  left: Box[];
  right: Box[];
  /** The pictures that show what it could look like, in the order of its places. */
  samples: string;
}

/** The spreads of a classic book, by id, with photos of the sample albums. Members find them in this order: from one photo on a page to many. */
export const spreads: Record<string, SpreadPlan> = {
  'classic-page-02': { left: framed, right: framed, samples: 'sailing parasol' },
  'classic-page-08': { left: fullPage, right: fullPage, samples: 'lake summit' },
  'classic-page-25': { left: upright, right: lying, samples: 'bouquet flowers' },
  'classic-page-31': {
    left: withCaption('Saturday, before the rain'),
    right: withCaption('Sunday, after it'),
    samples: 'lavender lake',
  },
  'classic-page-14': {
    left: fullPage,
    right: withCaption('The boat that never came closer'),
    samples: 'lighthouse bay',
  },
  'classic-page-26': {
    left: withCaption('First light over the ridge'),
    right: fullPage,
    samples: 'morning balloons',
  },
  'classic-page-09': {
    left: fullPage,
    right: told(
      'Up with the sun',
      'We left while everybody was still asleep. An hour later the whole valley lay below us, and nobody said a word.',
    ),
    samples: 'rising',
  },
  'classic-page-11': {
    left: told(
      'Mila turns four',
      'She counted the candles twice, to be sure. Then she asked whether we could do it all again tomorrow.',
    ),
    right: fullPage,
    samples: 'cake',
  },
  'classic-page-24': { left: [title('Summer', 75, 379, 700, 92)], right: framed, samples: 'beacon' },
  'classic-page-30': {
    left: [story('“Are we there yet?” she asked. We had just closed the front door.', 125, 372, 600, 342)],
    right: withCaption('Somewhere on the way'),
    samples: 'quay',
  },
  'classic-page-22': { left: sideBySide, right: fullPage, samples: 'reflection evening bridge' },
  'classic-page-23': { left: fullPage, right: stacked, samples: 'forest ridge morning' },
  'classic-page-07': { left: sideBySide, right: stacked, samples: 'windmill mill tulips lavender' },
  'classic-page-17': {
    left: stacked,
    right: told(
      'Slow mornings',
      'Coffee first. Then the paper, the last piece of bread, and no plans at all until noon.',
    ),
    samples: 'coffee breakfast',
  },
  'classic-page-18': {
    left: told(
      'The new one',
      'He was afraid of the stairs, the post and his own tail. By the end of the week the house was his.',
    ),
    right: sideBySide,
    samples: 'dog goodBoy',
  },
  'classic-page-20': {
    left: told(
      'By the sea',
      'Sand in the bread, salt on our lips, and one more swim before we had to go home.',
    ),
    right: wideOverTwo,
    samples: 'beach regatta shore',
  },
  'classic-page-16': { left: wideOverTwo, right: fullPage, samples: 'dunes desert camp balloons' },
  'classic-page-28': { left: fullPage, right: twoOverWide, samples: 'oranges latte vase fruit' },
  'classic-page-15': { left: fullPage, right: tiles, samples: 'canal gables windows noon quay' },
  'classic-page-27': {
    left: withCaption('Everybody wanted the same piece'),
    right: gridOfFour,
    samples: 'chocolate candles cupcake present cake',
  },
  'classic-page-19': {
    left: gridOfFour,
    right: told('Two of a kind', 'One sleeps on the radiator, the other one on whoever sits down first.'),
    samples: 'cat curious catFace tabby',
  },
  'classic-page-29': {
    left: gridOfFour,
    right: gridOfFour,
    samples: 'aloft sunset pool tulips lighthouse puppy canal regatta',
  },
};
