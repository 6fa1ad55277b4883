import { translate } from '@/core/texts/translate';
import { dialogs } from '@/platform/dialogs';
import { SMALL_FRAME } from '@/shop/shop/skuGroups';

/** Offered for the photos of a month, but not made of them yet. */
export const isComingSoon = (sku: string) => sku === SMALL_FRAME;

export const tellComingSoon = (sku: string) =>
  dialogs.alert(
    translate('app_alerts:ProductComingSoon.alert.title'),
    translate('app_alerts:ProductComingSoon.alert.message', { product: translate(`products:${sku}.title`) }),
  );
