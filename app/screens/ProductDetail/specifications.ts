/*
 * Turns a product's key and type into a list of icons and text paths. The key is asked first,
 * through ofSku; only when it gives undefined does the type decide, through ofType. The small
 * builders list, book and frame put the paths together, so each path made here needs both a title
 * and a description among the texts. No translated words are held here.
 */
import {
  ALBUMS,
  BABY_BOOK,
  CANVAS_FRAMES,
  CLASSIC_FRAMES,
  GIFT_CARDS_PHOTOBOOKS,
  GIFT_MONTHS,
  MEMORY_BOX,
  POCKET_BOOK,
  POCKETBOOK_PLAN,
  STARTER_SET,
  XL_BOOK,
} from '@/shop/shop/skuGroups';
import type { FormattedProduct } from '@/shop/shop/types';
import type { SpecificationIconName } from './SpecificationIcon';

export interface Specification {
  icon: SpecificationIconName;
  /** Below "shop:ProductDetail.specification". */
  text: string;
  /** How many months a gift card lasts. */
  frequency?: number;
}

/**
 * Turns pairs into specifications without a frequency; the gift card entry, which has one, is
 * written out as an object instead.
 */
const list = (entries: [SpecificationIconName, text: string][]): Specification[] =>
  entries.map(([icon, text]) => ({ icon, text }));

/**
 * The three arguments are text sections and may differ, while the line on extra pages is shared by
 * all books. With '606' three times the paths are 606.cover, 606.measurement, PocketBook.upsize
 * and 606.layouts.
 */
const book = (cover: string, measurement: string, layouts: string) =>
  list([
    ['book', `${cover}.cover`],
    ['measurement', `${measurement}.measurement`],
    ['extraPages', 'PocketBook.upsize'],
    ['layout', `${layouts}.layouts`],
  ]);

/**
 * Built once when the module loads and returned as the same array each time, so it must not be
 * changed in place.
 */
const pocketBook = book('PocketBook', 'PocketBook', 'PocketBook');

/**
 * Only the measurement depends on kind and sku: 'CanvasFrame' with '713' gives
 * CanvasFrame.measurement.713. The other three texts are the same for both kinds of frame.
 */
const frame = (kind: string, sku: string) =>
  list([
    ['measurement', `${kind}.measurement.${sku}`],
    ['quality', '713.1'],
    ['finish', '713.2'],
    ['photos', '713.3'],
  ]);

/**
 * Undefined means that the sku has no list of its own and hands the choice to ofType. An empty
 * list would not, as ?? passes over null and undefined only.
 */
function ofSku(sku: string): Specification[] | undefined {
  if (sku === POCKETBOOK_PLAN || sku === POCKET_BOOK) return pocketBook;
  if (sku === BABY_BOOK) return book('606', '606', '606');
  if (sku === MEMORY_BOX) {
    return list([
      ['quality', '222.quality'],
      ['measurement', '222.measurement'],
      ['photos', '222.amount'],
    ]);
  }
  if (sku === STARTER_SET) {
    return list([
      ['packaging', 'starterSet.packaging'],
      ['album', 'starterSet.album'],
      ['accessories', 'starterSet.accessories'],
    ]);
  }
  if (ALBUMS.includes(sku)) {
    return list([
      ['packaging', '720.1'],
      ['book', '720.2'],
      ['photos', '720.3'],
    ]);
  }
  if (CANVAS_FRAMES.includes(sku)) return frame('CanvasFrame', sku);
  if (CLASSIC_FRAMES.includes(sku)) return frame('ClassicFrame', sku);
  return undefined;
}

function ofType(type: string, sku: string): Specification[] {
  switch (type) {
    case 'pictures':
      return list([
        ['finish', 'pictures.finish'],
        ['photos', 'pictures.amount'],
        ['quality', 'pictures.quality'],
      ]);
    case 'subscription':
      return list([
        ['finish', 'pictures.finish'],
        ['photos', 'pictures.amount'],
        ['toBook', 'subscription.upgradeToPhotoBook'],
        ['quality', 'pictures.quality'],
      ]);
    case 'coupon': {
      // Picks the wording of the last entry only; the card and message lines are the same for both
      // kinds. A sku without an entry in GIFT_MONTHS lasts 3 months.
      const kind = GIFT_CARDS_PHOTOBOOKS.includes(sku) ? 'photoBookCoupon' : 'coupon';
      return [
        ...list([
          ['packaging', 'coupon.card'],
          ['message', 'coupon.message'],
        ]),
        { icon: 'photos', text: `${kind}.frequency`, frequency: GIFT_MONTHS[sku] ?? 3 },
      ];
    }
    case 'album':
      // The XL book differs from other albums in its measurement alone: cover and layouts keep the
      // shared texts.
      return book('album', sku === XL_BOOK ? sku : 'album', 'PocketBook');
    case 'card':
      return list([
        ['finish', 'card.finish'],
        ['measurement', `${sku}.measurement`],
        ['photos', 'card.personalise'],
        ['quality', 'card.colours'],
      ]);
    // An unknown type yields an empty list, so callers can map over the result without a check.
    default:
      return [];
  }
}

/** What a product is made of, and how large it is. */
export const specificationsOf = ({ key, type }: FormattedProduct): Specification[] =>
  ofSku(key) ?? ofType(type, key);
