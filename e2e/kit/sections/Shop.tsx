/*
 * Shows shop components on a test page: two label previews at once, and the parts that need a
 * checkout after an anonymous sign-in. The sign-in sets a flag, the flag mounts the checkout
 * context, and the children read their cart from it. The count of orders is local and rises with
 * each press, so the text line shows it beside what the cart really holds.
 */
import { useEffect, useState } from 'react';
import { updateUser } from '@/account/user/slice';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { auth } from '@/platform/auth';
import { PackageCard } from '@/screens/SubscriptionPackageTypes/PackageCard';
import { CheckoutContext, useCheckoutContext } from '@/shop/checkout/CheckoutContext';
import { DEFAULT_PAYMENT_CONFIGURATION, PAYMENT_ENVIRONMENT } from '@/shop/payments/configuration';
import { productSelector } from '@/shop/shop/selectors';
import { ClassicYearlyPackageId } from '@/shop/shop/skuGroups';
import { MemoryBoxLabelPreview } from '@/shop/views/MemoryBoxLabelPreview';
import { PurchaseExtraPhotos } from '@/shop/views/PurchaseExtraPhotos';
import { Section } from '../Section';

/**
 * Has to be rendered inside CheckoutContext, as the number of units comes from there.
 */
function ExtraPhotos() {
  const { unitsInCart } = useCheckoutContext();
  const [orders, setOrders] = useState(0);
  return (
    <>
      <PurchaseExtraPhotos onPress={() => setOrders(orders + 1)} />
      <PrimaryText>{`${unitsInCart} in the cart after ${orders} orders`}</PrimaryText>
    </>
  );
}

/** Parts of the shop that no screen shows yet. They need a member. */
export function Shop() {
  const dispatch = useAppDispatch();
  const year = useAppSelector((state) => productSelector(state, ClassicYearlyPackageId));
  const [isReady, setReady] = useState(false);
  // The country is in the store before the sign-in starts. Until that resolves, isReady stays
  // false and nothing below the checkout context is mounted.
  useEffect(() => {
    dispatch(updateUser({ countryCode: 'NL' }));
    auth.signInAnonymously().then(() => setReady(true));
  }, [dispatch]);
  return (
    <Section title="Shop">
      {(['style_1', 'style_2'] as const).map((labelStyle) => (
        <MemoryBoxLabelPreview
          key={labelStyle}
          labelStyle={labelStyle}
          title="Our summer"
          subtitle="Grüningen 2026"
        />
      ))}
      {isReady && (
        <CheckoutContext configuration={DEFAULT_PAYMENT_CONFIGURATION} environment={PAYMENT_ENVIRONMENT}>
          <ExtraPhotos />
          <PackageCard type="classic" product={year} applyPromotion onPress={() => {}} />
        </CheckoutContext>
      )}
    </Section>
  );
}
