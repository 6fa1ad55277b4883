import { useSingleRun } from '@/core/useSingleRun';
import type { ScreenProps } from '@/navigation/routes/params';
import type { FormattedProduct } from '@/shop/shop/types';
import { confirmConversion } from './confirmConversion';
import { PhotoSetGallery } from './PhotoSetGallery';

/** What this month's photo set is to be, before the member fills it. It stays until the order covers it. */
export function FirstChoiceScreen({ route }: ScreenProps<'SelectProductCarousel_Modal'>) {
  const { currentTemplateSelection: sku = '', pictureOrderId, onSelectCallback } = route.params;
  const [isOpening, run] = useSingleRun();

  const open = (product: Pick<FormattedProduct, 'type' | 'key'>) => run(() => onSelectCallback(product));
  const choose = (product: FormattedProduct) => {
    if (product.type === 'album') confirmConversion(pictureOrderId, () => open(product));
    else open(product);
  };
  return (
    <PhotoSetGallery
      orderId={pictureOrderId}
      sku={sku}
      isBusy={isOpening}
      onChoose={choose}
      onContinue={() => open({ type: 'pictures', key: sku })}
    />
  );
}
