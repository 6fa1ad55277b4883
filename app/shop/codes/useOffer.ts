import { useEffect, useState } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { productsSelector, selectInitialCheckoutCode } from '../shop/selectors';
import { type CouponPackages, getPackagesForCouponCode } from './couponPackages';

/** What the code is worth that the member has redeemed; null without one or when it cannot be told, undefined until it is known. */
export function useOffer(): CouponPackages | null | undefined {
  const code = useAppSelector(selectInitialCheckoutCode);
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
