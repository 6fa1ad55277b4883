import { isPrepaidCode } from '../../app/screens/Checkout/isPrepaidCode';
import { ClassicMonthlyPackageId, PHOTOBOOK_SKUS } from '../../app/shop/shop/skuGroups';
import type { Context } from '../context';
import { type Coupon, couponFor, photoBooks, saveGiftCode, verifyCoupon, worthOfPlan } from './coupons';

/** As the app knows a code that belongs to an order, and that nobody has typed. */
const codeOf = (bookId: string) => `UPS-${bookId.toUpperCase()}`;

/** A month's set was given up for this book: its order costs less by the price of a month. */
export const prepayBook = (context: Context, bookId: string) =>
  saveGiftCode(context, {
    code: codeOf(bookId),
    ...worthOfPlan(Number(ClassicMonthlyPackageId)),
    limitToPackages: photoBooks,
  });

function ifItHolds(find: () => Coupon): Coupon | undefined {
  try {
    return find();
  } catch {
    return undefined;
  }
}

interface Choice {
  units: Record<string, number>;
  /** The book that is ordered. */
  storyId?: string;
  /** What the member has typed. */
  code?: string;
  isNew: boolean;
}

/** What makes an order cheaper: what was paid for its book before, or else the code that the member has typed. */
export function couponsFor(context: Context, uid: string, { units, storyId, code, isNew }: Choice) {
  const find = isNew ? verifyCoupon : couponFor;
  const typed = code && !isPrepaidCode(code) ? ifItHolds(() => find(context, code, uid)) : undefined;
  const hasBook = storyId && PHOTOBOOK_SKUS.some((sku) => units[sku]);
  const prepaid = hasBook ? ifItHolds(() => couponFor(context, codeOf(storyId), uid)) : undefined;
  return { typed, coupon: prepaid ?? typed };
}
