import {
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useMemo,
  useState,
  useSyncExternalStore,
} from 'react';
import { useSession } from '@/account/session/session';
import { NEXT_TRY } from '@/core/backend/untilLoaded';
import { useAppSelector } from '@/core/store/hooks';
import { selectInitialCheckoutCode } from '../shop/selectors';
import { type Cart, createCart } from './cart';
import type { CartSettings } from './heldCart';
import { unitsIn } from './lineItems';
import type { CheckoutState, CheckoutValue } from './types';

const Context = createContext<CheckoutValue | undefined>(undefined);

function isSessionStale({ pendingOrder, paymentSessionPrice: price }: CheckoutState): boolean {
  return (
    price?.orderId !== pendingOrder?.id ||
    price?.totalToCharge !== pendingOrder?.totalToCharge ||
    price?.currency !== pendingOrder?.currency
  );
}

/** A member's cart ends with the member: what it still hears goes nowhere. */
function useCart(settings: CartSettings): Cart {
  const owner = useAppSelector(({ owner: { uid } }) => uid);
  const { phase } = useSession();
  const member = phase === 'member' ? owner : phase;
  const [held, setHeld] = useState(() => ({ member, cart: createCart(settings) }));
  if (held.member !== member) setHeld({ member, cart: createCart(settings) });
  const { cart } = held;
  useEffect(() => {
    if (phase !== 'starting') cart.operations.getPendingOrder();
  }, [cart, phase]);
  const hasFailed = useSyncExternalStore(cart.subscribe, () => cart.state().cartPhase === 'failed');
  useEffect(() => {
    if (!hasFailed) return;
    const timer = setTimeout(cart.operations.getPendingOrder, NEXT_TRY);
    return () => clearTimeout(timer);
  }, [cart, hasFailed]);
  return cart;
}

interface CheckoutContextProps extends CartSettings {
  children: ReactNode;
}

/** Gives the screens below it the member's cart. */
export function CheckoutContext({ children, ...settings }: CheckoutContextProps) {
  const cart = useCart(settings);
  const state = useSyncExternalStore(cart.subscribe, cart.state);
  const initialCheckoutCode = useAppSelector(selectInitialCheckoutCode);
  const value = useMemo<CheckoutValue>(
    () => ({
      ...state,
      ...cart.operations,
      initialCheckoutCode,
      unitsInCart: unitsIn(state.pendingOrder),
      isSessionStale: isSessionStale(state),
    }),
    [cart, state, initialCheckoutCode],
  );
  return <Context value={value}>{children}</Context>;
}

export function useCheckoutContext(): CheckoutValue {
  const value = useContext(Context);
  if (!value) throw new Error('No cart around this component');
  return value;
}
