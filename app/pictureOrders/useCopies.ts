import { fotellaAPIRequest } from '@/core/backend/catalogue';
import { useAppDispatch } from '@/core/store/hooks';
import { useStillHere } from '@/core/useStillHere';
import { useCheckoutContext } from '@/shop/checkout/CheckoutContext';
import { getProductDetail, getProductsByCategory } from '@/shop/shop/operations';

/** An order that does not name its set. */
const NO_SET = '0';

export interface Copies {
  /** Puts a copy of the order for each of these addresses into the cart. */
  order: (addresses: string[]) => Promise<void>;
  /** Takes them out again: the next purchase would pay for them. */
  cancel: () => Promise<void>;
}

/** The order goes to its own address by itself, and to further ones once that is paid. */
export function useCopies(orderId: string, sku = NO_SET): Copies {
  const cart = useCheckoutContext();
  const dispatch = useAppDispatch();
  const ensureStillHere = useStillHere();
  const findSet = () => dispatch(getProductDetail(sku));
  return {
    async order(addresses) {
      // Without their set, which the start may have missed, the copies would be charged with the next purchase.
      if (!findSet()) {
        await dispatch(getProductsByCategory());
        ensureStillHere();
      }
      const product = findSet();
      if (!product) throw new Error(`The photo set ${sku} is not sold`);
      await cart.updateOrderMetadata({ reprint: [{ printId: orderId, addresses, sku }] });
      await cart.addProductToOrder({ product, units: 0 });
    },
    async cancel() {
      // The cart takes a failed read for an empty one.
      const { data: order } = await fotellaAPIRequest.getPendingOrderForUser();
      if (!order?.metadata?.reprint?.some(({ printId }) => printId === orderId)) return;
      await cart.updateOrderMetadata({ reprint: undefined });
      // The line that stood for them alone goes, too.
      await cart.updateRemoteOrderWithUpdatedMetadata();
    },
  };
}
