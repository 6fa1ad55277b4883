import { translate } from '@/core/texts/translate';
import { dialogs } from '@/platform/dialogs';
import { PHOTOBOOK_SKUS, SMALL_FRAME } from '@/shop/shop/skuGroups';

/** Offered for the photos of a month, but not made of them yet. */
const toCome = [...PHOTOBOOK_SKUS, SMALL_FRAME];

export const isComingSoon = (sku: string) => toCome.includes(sku);

export const tellComingSoon = (sku: string) =>
  dialogs.alert(
    translate('app_alerts:ProductComingSoon.alert.title'),
    translate('app_alerts:ProductComingSoon.alert.message', { product: translate(`products:${sku}.title`) }),
  );
