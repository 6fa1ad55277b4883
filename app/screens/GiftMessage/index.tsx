import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { userCountryCodeSelector } from '@/account/user/slice';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { GrowingTextInput } from '@/components/TextInput/GrowingTextInput';
import { useTable } from '@/components/theme/ThemeProvider';
import { useKeyboardRoom } from '@/components/useKeyboardRoom';
import { trackEvent } from '@/core/analytics/tracker';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { useSingleRun } from '@/core/useSingleRun';
import { go } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/routes/params';
import { dialogs } from '@/platform/dialogs';
import { askToCheckOut, tellNotAdded } from '@/shop/checkout/addedDialogs';
import { useCheckoutContext } from '@/shop/checkout/CheckoutContext';
import { trackDetail } from '@/shop/checkout/events';

/** What fits on the card. */
const LONGEST = 85;

function refuseQuantity(): void {
  trackEvent('user_error', { screen: 'GiftMessage', error_message: 'Failed to add product to cart' });
  dialogs.alert(
    translate('app_screens:ProductDetail.alert.add_to_cart_qty_error_title'),
    translate('app_screens:ProductDetail.alert.add_to_cart_qty_error_message'),
    [{ text: translate('app_common:alert_confirm') }],
    { cancelable: false },
  );
}

/** The words on the card of a gift, before it goes into the cart. */
export function GiftMessage({ route, navigation }: ScreenProps<'GiftMessage'>) {
  const { product, qty } = route.params;
  const table = useTable();
  const { updateOrderMetadata, addProductToOrder } = useCheckoutContext();
  const country = useAppSelector(userCountryCodeSelector);
  const [message, setMessage] = useState('');
  const [isRefused, setRefused] = useState(false);
  const [isSaving, run] = useSingleRun();

  const open = useEffectEvent(() => trackDetail(product));
  useEffect(() => open(), []);

  const write = (text: string) => {
    const fits = text.length <= LONGEST;
    if (fits) setMessage(text);
    setRefused(!fits);
  };
  const save = async () => {
    if (!(qty > 0)) return refuseQuantity();
    trackEvent('add_to_cart', { productPackageId: product.key, qty, country });
    await updateOrderMetadata({ message });
    try {
      await addProductToOrder({ product, units: qty });
      const checkOut = () => go('Checkout', { title: translate('app_screens:Checkout_title') });
      askToCheckOut(checkOut, navigation.isFocused);
    } catch (error) {
      tellNotAdded(product, error);
    }
  };
  return (
    <OfflineBannerContainer style={{ backgroundColor: table['background-primary'] }}>
      <ScrollView
        testID="keyboard_aware_scroll_view"
        bounces={false}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={[styles.content, { paddingBottom: 24 + useKeyboardRoom() }]}
      >
        <PrimaryText type="title" style={styles.question}>
          {translate('app_screens:GiftMessage.message_label')}
        </PrimaryText>
        <GrowingTextInput
          label={translate('app_screens:GiftMessage.message_description')}
          labelRight={`${LONGEST - message.length} ${translate('app_screens:GiftMessage.message_length')}`}
          value={message}
          onChangeText={write}
          style={styles.field}
        />
        <View accessibilityLiveRegion="polite" style={styles.refusal}>
          {isRefused && (
            <PrimaryText fill={table['text-error']}>
              {translate('app_screens:GiftMessage.message_too_long', { count: LONGEST })}
            </PrimaryText>
          )}
        </View>
        <ButtonPrimary testID="gift_message_save_button" isLoading={isSaving} onPress={() => run(save)}>
          {translate('app_screens:GiftMessage.save_message')}
        </ButtonPrimary>
      </ScrollView>
    </OfflineBannerContainer>
  );
}

const styles = StyleSheet.create({
  content: { width: '100%', maxWidth: 500, alignSelf: 'center', paddingHorizontal: 24, paddingTop: 24 },
  question: { marginBottom: 12, textAlign: 'center' },
  field: { minHeight: 150 },
  refusal: { minHeight: 48 },
});
