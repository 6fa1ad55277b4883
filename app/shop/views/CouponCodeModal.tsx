/*
 * Lets the member type a code and sends it to the pending order through the checkout context. A
 * refusal takes the place of the title and colours the field, and the panel stays open for another
 * try. Success closes it by the caller's handler.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { OutlineIcon } from '@/components/Icons/OutlineIcon';
import { Pressable } from '@/components/Pressable';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { TextInput } from '@/components/TextInput/TextInput';
import { useTable } from '@/components/theme/ThemeProvider';
import { customLightTheme } from '@/components/theme/tables';
import { translate } from '@/core/texts/translate';
import { useCheckoutContext } from '../checkout/CheckoutContext';
import { refusalText } from '../codes/refusalOf';

/** Takes a code for the cart. */
export function CouponCodeModal({ closeHandler }: { closeHandler: () => void }) {
  // The loading flag belongs to the checkout context, not to this panel; it drives the button's
  // spinner and also holds back a second send.
  const { pendingOrder, couponCodeLoading, applyCouponCodeToOrder } = useCheckoutContext();
  const table = useTable();
  const [code, setCode] = useState('');
  const [error, setError] = useState('');

  // Shared by the button and the keyboard's send key, so both follow the same checks.
  const apply = async () => {
    // Does nothing without a pending order, as there would be nothing to apply the code to, or
    // while an earlier send still runs.
    if (!pendingOrder || couponCodeLoading) return;
    // Spaces go wherever they stand: "AB 12 CD" is sent as "AB12CD". The field then shows the same
    // text that was sent.
    const typed = code.replaceAll(' ', '');
    setCode(typed);
    setError('');
    try {
      await applyCouponCodeToOrder(typed);
    } catch (failure) {
      // The return after this keeps the panel open; the typed code stays in the field so that it
      // can be corrected.
      setError(refusalText(failure));
      return;
    }
    // Reached only after the code was accepted.
    closeHandler();
  };
  // Offered by the field only while a refusal shows. Emptying the error brings back the title and
  // the usual colours.
  const clear = () => {
    setError('');
    setCode('');
  };
  const title = translate('app_modals:CouponCodeModal.EnterCode.title');
  return (
    <View
      style={[styles.panel, { backgroundColor: table['background-1'], borderColor: table['border-color'] }]}
    >
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={translate('shop:ProductDetailPage.close.button')}
        onPress={closeHandler}
        style={styles.close}
      >
        <OutlineIcon name="close-outline" fill={table['themed-text']} />
      </Pressable>
      <View style={styles.content}>
        <View style={styles.title}>
          <PrimaryText
            accessibilityLiveRegion="polite"
            fill={error ? table['text-error'] : undefined}
            style={styles.centred}
          >
            {error || title}
          </PrimaryText>
        </View>
        <TextInput
          autoFocus
          accessibilityLabel={title}
          accessibilityHint={error}
          aria-invalid={error !== ''}
          value={code}
          onChangeText={setCode}
          autoCapitalize="characters"
          autoCorrect={false}
          returnKeyType="send"
          submitBehavior="submit"
          onSubmitEditing={apply}
          clearHandler={error ? clear : undefined}
          style={error ? styles.refused : undefined}
        />
        <ButtonPrimary type="small" isLoading={couponCodeLoading} onPress={apply}>
          {translate('app_modals:CouponCodeModal.AddCode.button')}
        </ButtonPrimary>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // In the dark it has no other edge.
  panel: { width: '100%', borderRadius: 8, borderWidth: StyleSheet.hairlineWidth, paddingVertical: 24 },
  // The field is white in the dark too.
  refused: { color: customLightTheme['text-error'] },
  close: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    zIndex: 1,
  },
  content: { width: '80%', alignSelf: 'center', gap: 8 },
  // Two lines: a reason moves nothing below it.
  title: { minHeight: 48, justifyContent: 'flex-end' },
  centred: { textAlign: 'center' },
});
