import { fotellaAPIRequest } from '@/core/backend/catalogue';
import { currentStore } from '@/core/store/current';
import { productsSelector } from '../shop/selectors';
import { GIFT_SET } from '../shop/skuGroups';
import type { FormattedProduct, FormattedProducts } from '../shop/types';
import type { CouponVerification } from './types';

/** What a code is worth, and on what. */
export interface CouponPackages extends Pick<CouponVerification, 'discount' | 'discountType'> {
  /** In the order of the catalogue. */
  products: FormattedProduct[];
}

const TYPES_WITHOUT_CODES = ['coupon', 'contract', 'cloud-subscription', 'scrapbooking'];

function productsFor(
  { discount, discountType, limitToPackages }: CouponVerification,
  catalogue: FormattedProduct[],
): FormattedProduct[] {
  const covered = catalogue.filter(
    ({ key, type }) =>
      !TYPES_WITHOUT_CODES.includes(type) &&
      key !== GIFT_SET &&
      (!limitToPackages || limitToPackages.includes(Number(key))),
  );
  if (discountType === 'percent') return covered;
  // Nothing is left over of the amount, except on a photo book that it is meant for.
  const usingItUp = covered.filter(
    ({ type, price }) => price >= discount || (limitToPackages && type === 'album'),
  );
  // A gift from a country where its plan costs more is good for that plan all the same.
  return usingItUp.length === 0 && limitToPackages ? covered : usingItUp;
}

async function ask(couponCode: string, catalogue: FormattedProducts): Promise<CouponPackages> {
  const { data: verification } = await fotellaAPIRequest.validateCouponCode({ couponCode });
  const { discount, discountType } = verification;
  return { products: productsFor(verification, Object.values(catalogue)), discount, discountType };
}

let last: { code: string; catalogue: FormattedProducts; offer: Promise<CouponPackages> } | undefined;

/** Asked once for a code and a catalogue: whether the code is still good is seen when an order takes it. */
export function getPackagesForCouponCode(code: string): Promise<CouponPackages> {
  const catalogue = productsSelector(currentStore().getState());
  if (last?.code === code && last.catalogue === catalogue) return last.offer;
  const offer = ask(code, catalogue);
  const asked = { code, catalogue, offer };
  last = asked;
  offer.catch(() => {
    if (last === asked) last = undefined;
  });
  return offer;
}
