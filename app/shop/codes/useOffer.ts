import { useEffect, useState } from 'react';
import { isUncertain } from '@/core/backend/ServiceError';
import { NEXT_TRY } from '@/core/backend/untilLoaded';
import { useAppSelector } from '@/core/store/hooks';
import { productsSelector, selectInitialCheckoutCode } from '../shop/selectors';
import { type CouponPackages, getPackagesForCouponCode } from './couponPackages';

/** What a code is worth; null without one or when it cannot be told, undefined until it is known. */
export function useOfferOf(code: string): CouponPackages | null | undefined {
  const catalogue = useAppSelector(productsSelector);
  const [known, setKnown] = useState<{ code: string; offer: CouponPackages | null }>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: in another country a code is worth something else
  useEffect(() => {
    if (!code) return;
    let isCurrent = true;
    let nextTry: ReturnType<typeof setTimeout>;
    const show = (offer: CouponPackages | null) => isCurrent && setKnown({ code, offer });
    const ask = () =>
      getPackagesForCouponCode(code).then(show, (failure) => {
        show(null);
        // Nobody has said that the code is no good.
        if (isCurrent && isUncertain(failure)) nextTry = setTimeout(ask, NEXT_TRY);
      });
    ask();
    return () => {
      isCurrent = false;
      clearTimeout(nextTry);
    };
  }, [code, catalogue]);
  if (!code) return null;
  return known?.code === code ? known.offer : undefined;
}

/** The same of the code that the member has redeemed. */
export const useOffer = () => useOfferOf(useAppSelector(selectInitialCheckoutCode));
