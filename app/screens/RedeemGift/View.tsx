import { StyleSheet, View } from 'react-native';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { FormPage } from '@/components/FormPage';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { TextLink } from '@/components/TextLink';
import { coral, teal } from '@/components/theme/colors';
import { useTable } from '@/components/theme/ThemeProvider';
import { trackEvent } from '@/core/analytics/tracker';
import { openLink } from '@/core/device/openLink';
import { translate } from '@/core/texts/translate';
import { CodeRefusal, cleanCode, failureWords } from '@/shop/codes/checkCode';
import { GiftCodeInput } from './GiftCodeInput';

function openHelp(): void {
  trackEvent('redeem_faq_opened');
  openLink(translate('links:redeem_gift_code'));
}

/** What to do, or why that did not work. */
function Message({ failure }: { failure: unknown }) {
  const color = useTable()['text-error'];
  const advice = failure === undefined ? 'body' : failure instanceof CodeRefusal && 'checkCode';
  return (
    <View accessibilityLiveRegion="polite">
      {failure !== undefined && (
        <PrimaryText type="body-bold" fill={color} style={styles.centred}>
          {failureWords(failure)}
        </PrimaryText>
      )}
      {advice && (
        <PrimaryText style={styles.centred}>
          {translate(`app_GiftRedemption:RedeemGift.${advice}`)}
        </PrimaryText>
      )}
    </View>
  );
}

interface RedeemGiftViewProps {
  code: string;
  onChangeCode: (code: string) => void;
  failure: unknown;
  isBusy: boolean;
  onRedeem: () => void;
}

export function RedeemGiftView({ code, onChangeCode, failure, isBusy, onRedeem }: RedeemGiftViewProps) {
  const table = useTable();
  const text = (name: string) => translate(`app_GiftRedemption:RedeemGift.${name}`);
  const hasFailed = failure !== undefined;
  const isEmpty = cleanCode(code) === '';
  return (
    <FormPage backgroundColor={table['colors-salmon']}>
      <View style={styles.content}>
        <Message failure={failure} />
        <View>
          <GiftCodeInput
            accessibilityLabel={text('CouponCode.input.label')}
            accessibilityHint={hasFailed ? failureWords(failure) : undefined}
            aria-invalid={hasFailed}
            value={code}
            onChangeText={onChangeCode}
            placeholder={text('CouponCode.input.placeholder')}
            autoCapitalize="characters"
            returnKeyType="go"
            submitBehavior="submit"
            onSubmitEditing={isEmpty ? undefined : onRedeem}
            containerStyle={{ borderColor: hasFailed ? coral : teal }}
          />
          <PrimaryText type="label" style={styles.dashes}>
            {text('CouponCode.input.dashes')}
          </PrimaryText>
        </View>
        {hasFailed && (
          <TextLink role="link" color={table['dark-green-alt']} onPress={openHelp}>
            {text('HavingTrouble.button')}
          </TextLink>
        )}
        <ButtonPrimary inactive={isEmpty} isLoading={isBusy} onPress={onRedeem}>
          {text('RedeemCode.button')}
        </ButtonPrimary>
      </View>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingTop: 8 },
  centred: { textAlign: 'center' },
  dashes: { marginTop: 4, textAlign: 'right' },
});
