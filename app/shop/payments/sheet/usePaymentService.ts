import { useCallback, useEffect, useRef, useState } from 'react';
import { requestWithoutToken } from '@/core/backend/request';
import { ServiceError } from '@/core/backend/ServiceError';
import { FOTELLA_PAYMENTS_PATH } from '@/core/backend/services';
import { delay } from '@/core/device/delay';
import { PaymentSheetError } from './PaymentSheetError';

const PAUSE = 2000;

/**
 * Asks the payment service until it answers, for as long as the sheet is open: it knows a payment that comes twice.
 * `isSilent` while it does not answer.
 */
export function usePaymentService() {
  const [isSilent, setSilent] = useState(false);
  const isOpen = useRef(true);
  const leave = useCallback(() => {
    isOpen.current = false;
  }, []);
  useEffect(() => leave, [leave]);

  const ask = useCallback(async <Data>(call: 'methods' | 'result', body: object): Promise<Data> => {
    for (;;) {
      try {
        const url = `${FOTELLA_PAYMENTS_PATH()}/_dropin/${call}`;
        const { data } = await requestWithoutToken<Data>('POST', url, body);
        setSilent(false);
        return data;
      } catch (error) {
        if (error instanceof ServiceError && !error.isUncertain) {
          throw new PaymentSheetError('failed', error.message);
        }
        setSilent(true);
        if (isOpen.current) await delay(PAUSE);
        // Nobody pays after the sheet has gone.
        if (!isOpen.current) throw new PaymentSheetError('unanswered');
      }
    }
  }, []);
  return { ask, isSilent, leave };
}
