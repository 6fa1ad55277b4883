/*
 * Loads the catalogue when it appears and shows a loading, failed or not sold message. If it is
 * still on screen after a successful load, the product counts as not sold.
 */
import { useEffect, useState } from 'react';
import { useAppDispatch } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { goBack } from '@/navigation/go';
import { MissingContent } from '@/navigation/MissingContent';
import { ScreenMessage } from '@/navigation/ScreenMessage';
import { getProductsByCategory } from '../shop/operations';

type State = 'loading' | 'failed' | 'notSold';

/** Stands in for a product until the catalogue has arrived, or for good: a link may name one that is not sold. */
export function MissingProduct() {
  const dispatch = useAppDispatch();
  const [state, setState] = useState<State>('loading');
  useEffect(() => {
    // The effect runs again at each change of state, so this keeps a finished load from starting
    // another. A retry only sets the state back to "loading", which starts the next load from
    // here.
    if (state !== 'loading') return;
    dispatch(getProductsByCategory()).then(
      () => setState('notSold'),
      () => setState('failed'),
    );
  }, [state, dispatch]);

  if (state !== 'notSold') {
    return <MissingContent isLoading={state === 'loading'} onRetry={() => setState('loading')} />;
  }
  return (
    <ScreenMessage
      title={translate('shop:ProductDetailPage.missing.title')}
      text={translate('shop:ProductDetailPage.missing.text')}
      button={translate('shop:Checkout.button.back_to_shop')}
      onPress={goBack}
    />
  );
}
