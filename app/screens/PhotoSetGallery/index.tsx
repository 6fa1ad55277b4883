import { useContext } from 'react';
import { trackEvent } from '@/core/analytics/tracker';
import { useAppDispatch } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { useSingleRun } from '@/core/useSingleRun';
import type { ScreenProps } from '@/navigation/routes/params';
import { isComingSoon, tellComingSoon } from '@/pictureOrders/comingSoon';
import { confirmConversion } from '@/pictureOrders/confirmConversion';
import { OrderContext } from '@/pictureOrders/OrderContext';
import { handleSKUChangeAndPictureMigration } from '@/pictureOrders/pictureorders/operations';
import { dialogs } from '@/platform/dialogs';
import type { FormattedProduct } from '@/shop/shop/types';
import { PhotoSetGallery } from './PhotoSetGallery';

/** Gives the order another photo set, or has it turned into a photo book. */
export function PhotoSetGalleryScreen({ navigation, route }: ScreenProps<'PhotoSetsSelectorModal'>) {
  const { currentTemplateSelection: sku = '', onSelectCallback, callbackFailure } = route.params ?? {};
  const { orderId = '' } = useContext(OrderContext).order ?? {};
  const dispatch = useAppDispatch();
  const [isChanging, run] = useSingleRun();

  const keep = () => {
    trackEvent('photo_set_changed', { sku });
    navigation.goBack();
  };
  const change = (product: FormattedProduct) =>
    run(async () => {
      try {
        await dispatch(handleSKUChangeAndPictureMigration(orderId, product.key));
      } catch {
        callbackFailure?.();
        return;
      }
      onSelectCallback?.(product);
      if (navigation.isFocused()) navigation.goBack();
    });
  const choose = (product: FormattedProduct) => {
    if (isChanging) return;
    if (product.key === sku) {
      keep();
    } else if (isComingSoon(product.key)) {
      tellComingSoon(product.key);
    } else if (product.type === 'album') {
      confirmConversion(orderId, () => {
        navigation.goBack();
        onSelectCallback?.(product);
      });
    } else {
      trackEvent('photo_set_changed', { sku: product.key });
      confirmChange(() => change(product));
    }
  };
  return (
    <PhotoSetGallery orderId={orderId} sku={sku} isBusy={isChanging} onChoose={choose} onContinue={keep} />
  );
}

const confirmChange = (change: () => void) =>
  dialogs.alert(
    '',
    translate('app_screens:SizeSelection.changeSet.alert.text'),
    [
      { text: translate('app_screens:SizeSelection.changeSet.alert.cancel'), style: 'cancel' },
      { text: translate('app_screens:SizeSelection.changeSet.alert.confirm'), onPress: change },
    ],
    { cancelable: true },
  );
