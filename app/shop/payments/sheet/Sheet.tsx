/*
 * Takes one payment from the list of methods to its result. Mounting asks for the methods,
 * choosing one swaps in the bank's page, and the choice made there is sent off by `pay`.
 * `closeWith` keeps the promised answer in a ref and dismisses the modal once it settles;
 * `onHidden` then passes the promise to `onEnd`. A sheet that is hidden while the ref is empty
 * counts as cancelled.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SlideModal } from '@/components/SlideModal/SlideModal';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { formatPrice } from '@/core/prices/priceTexts';
import { translate } from '@/core/texts/translate';
import type { PaymentMethod, PaymentResult, PaymentResultCode, PaymentSession } from '../types';
import { BankPage } from './BankPage';
import { PaymentSheetError } from './PaymentSheetError';
import type { SheetOutcome } from './types';
import { usePaymentService } from './usePaymentService';
import { WaysToPay } from './WaysToPay';

interface SheetProps {
  session: PaymentSession;
  /** The sheet has gone; a payment that was sent off may still be without its answer. */
  onEnd: (result: Promise<PaymentResult>) => void;
}

/** First the way to pay, then the bank's page. */
export function Sheet({ session, onEnd }: SheetProps) {
  const { sessionData, amount, countryCode, reference } = session;
  const { ask, isSilent, leave } = usePaymentService();
  const [methods, setMethods] = useState<PaymentMethod[]>();
  const [atBankOf, setAtBankOf] = useState<PaymentMethod>();
  const [isPaying, setPaying] = useState(false);
  const [isDismissed, setDismissed] = useState(false);
  // A ref, so that `pay` and `onHidden` see it at once and not a render later. Once it is set, the
  // way the sheet ends is decided.
  const result = useRef<Promise<PaymentResult>>(undefined);
  const price = formatPrice(amount.value, amount.currency, countryCode);

  /** The sheet goes when this is settled; whoever opened it hears of it after. */
  const closeWith = useCallback((answer: Promise<PaymentResult>) => {
    // Stored before the answer is there: a member who closes the sheet early still hands over the
    // pending payment, not a cancellation.
    result.current = answer;
    const close = () => setDismissed(true);
    // A failure closes the sheet as well. Handling both outcomes here also keeps a rejection from
    // going unhandled until `onEnd` passes it on.
    answer.then(close, close);
  }, []);

  useEffect(() => {
    // Wrapped as a rejected promise, so that a failure to load the methods leaves by the same road
    // as a failed payment.
    const fail = (failure: unknown) => closeWith(Promise.reject(failure));
    ask<PaymentMethod[]>('methods', { sessionData }).then(setMethods, fail);
  }, [ask, closeWith, sessionData]);

  const pay = (paymentMethod: string, resultCode: PaymentResultCode) => {
    // A second press can come before `isBusy` has been drawn; without this it would send the
    // payment again.
    if (result.current) return;
    setPaying(true);
    const outcome: SheetOutcome = { sessionData, paymentMethod, resultCode };
    closeWith(ask<PaymentResult>('result', outcome));
  };

  const onHidden = () => {
    // Ends the retries of `ask`: if the try under way fails too, the promise rejects as
    // 'unanswered' and whoever waits for it is released.
    leave();
    onEnd(result.current ?? Promise.reject(new PaymentSheetError('cancelled')));
  };
  return (
    <SlideModal
      label={translate('app_payment:sheet.title')}
      showModal
      dismissModal={isDismissed}
      onHideCallback={onHidden}
    >
      {atBankOf ? (
        <BankPage
          price={price}
          reference={reference}
          method={atBankOf}
          isBusy={isPaying}
          onBack={() => setAtBankOf(undefined)}
          onEnd={(resultCode) => pay(atBankOf.type, resultCode)}
        />
      ) : (
        <WaysToPay price={price} reference={reference} methods={methods} onChosen={setAtBankOf} />
      )}
      {isSilent && (
        <PrimaryText accessibilityLiveRegion="polite" style={styles.silence}>
          {translate('app_payment:sheet.waiting')}
        </PrimaryText>
      )}
    </SlideModal>
  );
}

const styles = StyleSheet.create({ silence: { padding: 16, paddingBottom: 0, textAlign: 'center' } });
