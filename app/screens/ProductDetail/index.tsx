import { useAppSelector } from '@/core/store/hooks';
import type { ScreenProps } from '@/navigation/routes/params';
import { productSelector } from '@/shop/shop/selectors';
import { PAYMENT_METHOD_CHANGE } from '@/shop/shop/skuGroups';
import { MissingProduct } from '@/shop/views/MissingProduct';
import { ProductPage } from './ProductPage';

/** The variant that is looked at is the one that the route names: its title and the way back follow. */
export function ProductDetail({
  route: { params },
  navigation,
}: ScreenProps<'ProductDetail' | 'ProductDetail_Modal'>) {
  const { productSku = '', buttonAction } = params ?? {};
  const product = useAppSelector((state) => productSelector(state, productSku));
  // A change of payment method is sold, but it is nothing to look at.
  if (!product || productSku === PAYMENT_METHOD_CHANGE) return <MissingProduct />;
  return (
    <ProductPage
      product={product}
      isOnlyShown={buttonAction === 'close'}
      onChoose={(sku) => navigation.setParams({ productSku: sku })}
    />
  );
}
