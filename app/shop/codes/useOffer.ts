import { useEffect, useState } from 'react';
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
    const show = (offer: CouponPackages | null) => isCurrent && setKnown({ code, offer });
    getPackagesForCouponCode(code).then(show, () => show(null));
    return () => {
      isCurrent = false;
    };
  }, [code, catalogue]);
  if (!code) return null;
  return known?.code === code ? known.offer : undefined;
}

/** The same of the code that the member has redeemed. */
export const useOffer = () => useOfferOf(useAppSelector(selectInitialCheckoutCode));
