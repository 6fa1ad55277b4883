import { createContext } from 'react';
import type { PictureOrder } from './pictureorders/types';

interface OrderContextValue {
  /** A copy of the order that the member is working on; empty before one is opened. */
  order?: Partial<PictureOrder>;
  setOrder?: (order?: Partial<PictureOrder>) => void;
}

export const OrderContext = createContext<OrderContextValue>({});
