import { type ReactNode, useEffect, useState } from 'react';
import type { PaymentResult } from '../types';
import type { PaymentSheet } from './types';

let draw: ((sheet: ReactNode) => void) | undefined;

/** The sheet of this app. It stands in for a payment provider's own, whose module this folder would hold. */
export const paymentSheet: PaymentSheet = {
  async open(session) {
    const { Sheet } = await import('./Sheet');
    return new Promise<PaymentResult>((resolve) => {
      const end = (result: Promise<PaymentResult>) => {
        draw?.(null);
        resolve(result);
      };
      draw?.(<Sheet key={session.id} session={session} onEnd={end} />);
    });
  },

  PaymentSheetHost() {
    const [sheet, setSheet] = useState<ReactNode>(null);
    useEffect(() => {
      draw = setSheet;
      return () => {
        draw = undefined;
      };
    }, []);
    return sheet;
  },
};
