import {
  type Box,
  day,
  drawing,
  framed,
  fullPage,
  lying,
  photo,
  sideBySide,
  story,
  title,
  upright,
  withCaption,
} from './boxes';
import type { SpreadPlan } from './spreads';

/** Printed as it is: the templates are there in Dutch only. */
const heading = (words: string, top: number): Box => ({ ...title(words, 75, top, 700, 92), editable: false });

const about = (name: string, words: string): Box[] => [
  drawing(275, 110, 300),
  heading(name, 450),
  story(words, 125, 560, 600, 220),
];

/** Something that happened on one day. */
const dated = (name: string, words: string): Box[] => [
  drawing(285, 90, 280),
  heading(name, 405),
  day('Datum', 75, 505, 700, 46),
  story(words, 125, 580, 600, 210),
];

const month = (name: string) =>
  dated(name, 'Dit kun je al, dit vind je leuk, en hier moest je zo om lachen.');

const four = [60, 435].flatMap((left) => [60, 380].map((top) => photo(left, top, 355, 300)));

/**
 * The spreads of a baby book, by id, in the order in which things happen. Each shows drawings: a face where a photo will
 * be, and what is printed with the page.
 */
export const babyBookSpreads: Record<string, SpreadPlan> = {
  'kinderloom-page-02': {
    left: framed,
    right: about('Nog even geduld', 'Zo groeide de buik, en zo keken wij uit naar jou.'),
    samples: 'bear heart',
  },
  'kinderloom-page-03': {
    left: upright,
    right: dated('Je eerste foto', 'Daar was je, klein als een boon, en we zagen je hartje kloppen.'),
    samples: 'koala scan',
  },
  'kinderloom-page-04': {
    left: about('Je kamertje', 'Wie er heeft geverfd, en wie vooral toekeek.'),
    right: fullPage,
    samples: 'chick cradle',
  },
  'kinderloom-page-01': {
    left: fullPage,
    right: dated('Daar ben je!', 'Hoe laat het was, hoe zwaar je was, en wat we het eerst tegen je zeiden.'),
    samples: 'bunny moon',
  },
  'kinderloom-page-05': {
    left: about('Jouw naam', 'Waarom je zo heet, en hoe je bijna had geheten.'),
    right: framed,
    samples: 'fox blocks',
  },
  'kinderloom-page-07': {
    left: about('Je geboortekaartje', 'Zo vertelden we het aan iedereen die we kennen.'),
    right: upright,
    samples: 'bear letter',
  },
  'kinderloom-page-06': {
    left: dated('Welkom thuis', 'De eerste nacht in je eigen bed, en wie er wakker lag.'),
    right: lying,
    samples: 'koala house',
  },
  'kinderloom-page-19': {
    left: framed,
    right: dated('Eén week', 'Zeven dagen met jou, en nu al een leven zonder jou vergeten.'),
    samples: 'chick week',
  },
  'kinderloom-page-08': {
    left: lying,
    right: about('Op kraamvisite', 'Wie er kwam kijken, en wat ze voor je meebrachten.'),
    samples: 'bunny present',
  },
  'kinderloom-page-09': {
    left: about('Opa en oma', 'Zo trots als een pauw, en altijd in voor nog een verhaaltje.'),
    right: fullPage,
    samples: 'fox teapot',
  },
  'kinderloom-page-10': {
    left: fullPage,
    right: about('Ons gezin', 'Dit zijn wij, en jij hoort erbij.'),
    samples: 'bear family',
  },
  'kinderloom-page-20': { left: fullPage, right: month('Eén maand'), samples: 'koala months1' },
  'kinderloom-page-12': {
    left: lying,
    right: about('Slaap zacht', 'Het liedje dat altijd hielp, en de knuffel die mee moest.'),
    samples: 'bunny moon',
  },
  'kinderloom-page-21': { left: month('Twee maanden'), right: framed, samples: 'chick months2' },
  'kinderloom-page-14': {
    left: fullPage,
    right: dated('Je eerste lach', 'Voor wie hij was, en wat die daarvoor heeft moeten doen.'),
    samples: 'fox sun',
  },
  'kinderloom-page-31': { left: fullPage, right: month('Drie maanden'), samples: 'bear months3' },
  'kinderloom-page-13': {
    left: framed,
    right: about('In bad', 'Spetteren tot iedereen nat was, behalve de eend.'),
    samples: 'chick duck',
  },
  'kinderloom-page-23': { left: month('Vier maanden'), right: fullPage, samples: 'koala months4' },
  'kinderloom-page-32': {
    left: [photo(60, 60, 730, 548), drawing(340, 634, 170)],
    right: [drawing(340, 46, 170), photo(60, 242, 730, 420), heading('Je eerste hapje', 690)],
    samples: 'bunny fox carrot bowl',
  },
  'kinderloom-page-24': { left: framed, right: month('Vijf maanden'), samples: 'bear months5' },
  'kinderloom-page-22': {
    left: upright,
    right: dated('Je eerste tandje', 'Eerst de tranen, toen de tand, en toen onze vingers.'),
    samples: 'koala tooth',
  },
  'kinderloom-page-25': { left: fullPage, right: month('Zes maanden'), samples: 'chick months6' },
  'kinderloom-page-35': {
    left: [drawing(95, 200, 320), drawing(435, 200, 320), heading('Je hand en je voet', 560)],
    right: framed,
    samples: 'bunny hand foot',
  },
  'kinderloom-page-26': { left: framed, right: month('Zeven maanden'), samples: 'fox months7' },
  'kinderloom-page-17': {
    left: [...sideBySide, drawing(345, 680, 160)],
    right: withCaption('Alles buiten is groter, groener en lekkerder'),
    samples: 'bear koala chick tree',
  },
  'kinderloom-page-27': { left: month('Acht maanden'), right: fullPage, samples: 'bunny months8' },
  'kinderloom-page-18': {
    left: [photo(60, 60, 355, 548), photo(435, 60, 355, 548), drawing(340, 634, 170)],
    right: fullPage,
    samples: 'fox bear koala ball',
  },
  'kinderloom-page-28': { left: fullPage, right: month('Negen maanden'), samples: 'chick months9' },
  'kinderloom-page-34': {
    left: fullPage,
    right: [photo(60, 60, 730, 420), drawing(335, 500, 180), heading('Op vakantie', 700)],
    samples: 'bunny fox boat',
  },
  'kinderloom-page-29': { left: month('Tien maanden'), right: framed, samples: 'bear months10' },
  'kinderloom-page-33': {
    left: [photo(60, 60, 730, 548), drawing(340, 634, 170)],
    right: [drawing(340, 46, 170), photo(60, 242, 730, 420), heading('Je eerste stapjes', 690)],
    samples: 'koala chick shoe steps',
  },
  'kinderloom-page-30': { left: month('Elf maanden'), right: fullPage, samples: 'bunny months11' },
  'kinderloom-page-16': {
    left: [...four, drawing(360, 694, 130)],
    right: fullPage,
    samples: 'bear bunny chick koala fox sun',
  },
  'kinderloom-page-15': {
    left: fullPage,
    right: [...four, drawing(360, 694, 130)],
    samples: 'fox koala bunny bear chick balloons',
  },
  'kinderloom-page-11': {
    left: dated('Eén jaar!', 'Wie er op je feest waren, en hoeveel taart er in je haar zat.'),
    right: fullPage,
    samples: 'chick cake',
  },
};
