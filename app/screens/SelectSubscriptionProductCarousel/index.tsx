import { useEffect, useEffectEvent, useState } from 'react';
import { store } from '@/core/store';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useSingleRun } from '@/core/useSingleRun';
import { MissingContent } from '@/navigation/MissingContent';
import type { ScreenProps } from '@/navigation/routes/params';
import { isComingSoon, tellComingSoon } from '@/pictureOrders/comingSoon';
import { confirmConversion } from '@/pictureOrders/confirmConversion';
import { selectPictureOrder } from '@/pictureOrders/pictureorders/slice';
import { monitoring } from '@/platform/watchers';
import { getProductsByCategory } from '@/shop/shop/operations';
import { productsSelector } from '@/shop/shop/selectors';
import { PHOTOBOOK_SKUS } from '@/shop/shop/skuGroups';
import type { FormattedProduct } from '@/shop/shop/types';
import { ProductCarouselView } from './ProductCarouselView';

/** What the member's photos of the month can become. It stays until the order covers it. */
export function SelectSubscriptionProductCarousel({ route }: ScreenProps<'SelectProductCarousel_Modal'>) {
  const { products: skus, pictureOrderId, onSelectCallback } = route.params;
  const catalogue = useAppSelector(productsSelector);
  // One that arrives later must not push the slide away that the member looks at.
  const [order] = useState(() => selectPictureOrder(store.getState(), pictureOrderId));
  const [isOpening, run] = useSingleRun();
  const products = skus.flatMap((sku) => catalogue[sku] ?? []);
  if (products.length === 0) return <MissingCatalogue />;

  const open = (product: FormattedProduct) => run(() => onSelectCallback(product));
  const choose = (product: FormattedProduct) => {
    if (isComingSoon(product.key)) tellComingSoon(product.key);
    else if (PHOTOBOOK_SKUS.includes(product.key)) confirmConversion(pictureOrderId, () => open(product));
    else open(product);
  };
  return (
    <ProductCarouselView
      month={order ? order.createdAt : undefined}
      products={products}
      isBusy={isOpening}
      onChoose={choose}
    />
  );
}

/** The shop could not be loaded when the app started. */
function MissingCatalogue() {
  const dispatch = useAppDispatch();
  const [isLoading, run] = useSingleRun();
  const load = () =>
    run(async () => {
      await dispatch(getProductsByCategory()).catch(monitoring.capture);
    });
  const open = useEffectEvent(load);
  useEffect(() => {
    open();
  }, []);
  return <MissingContent isLoading={isLoading} onRetry={load} />;
}
