import { createContext } from 'react';
import type { LocalOrder } from './localOrders/types';

/** This device's copy of an order, or the server's when that is newer. */
export type OrderInWork = Partial<LocalOrder>;

interface OrderContextValue {
  /** The order that the member is working on; empty before one is opened. */
  order?: OrderInWork;
  setOrder?: (order?: OrderInWork) => void;
}

export const OrderContext = createContext<OrderContextValue>({});
