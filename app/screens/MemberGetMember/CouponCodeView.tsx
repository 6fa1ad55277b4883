import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BitmapIcon } from '@/components/Icons/BitmapIcon';
import { Pressable } from '@/components/Pressable';
import { Spinner } from '@/components/Spinner';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { TextLink } from '@/components/TextLink';
import { ink, teal } from '@/components/theme/colors';
import { trackEvent } from '@/core/analytics/tracker';
import { useLoading } from '@/core/appContext/useLoading';
import { announce } from '@/core/device/announce';
import { triggerHapticFeedback } from '@/core/device/hapticFeedback';
import { showGeneralError } from '@/core/generalError';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { clipboard } from '@/platform/clipboard';
import { getPersonalCouponCode } from '@/shop/codes/operations';
import { selectCouponCode } from '@/shop/codes/slice';

/** The code of the last time is shown until the new one is here, and stays when that cannot be had. */
function usePersonalCode() {
  const dispatch = useAppDispatch();
  const code = useAppSelector(selectCouponCode);
  const { phase, load } = useLoading(() => dispatch(getPersonalCouponCode()));
  return { code, isMissing: !code && phase !== 'loading', load };
}

/** The member's own code, to be copied. */
export function CouponCodeView() {
  const { code, isMissing, load } = usePersonalCode();
  const [isCopied, setCopied] = useState(false);

  const copy = async () => {
    trackEvent('mgm_copy');
    if (!code) return;
    triggerHapticFeedback();
    try {
      await clipboard.copy(code);
    } catch {
      showGeneralError();
      return;
    }
    setCopied(true);
    announce(translate('app_screens:MGM_copy_code_message'));
  };
  return (
    <View style={styles.container}>
      <View style={styles.box}>
        <View style={styles.code}>
          {!!code && (
            <PrimaryText type="header-3" selectable fill={ink} numberOfLines={1} adjustsFontSizeToFit>
              {code}
            </PrimaryText>
          )}
          {isMissing && (
            <TextLink onPress={load} color={ink}>
              {translate('web-app:SendSlide.album.sentError.button')}
            </TextLink>
          )}
          {!code && !isMissing && <Spinner color={ink} />}
        </View>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={translate('app_screens:MGM_copy_code')}
          onPress={copy}
          style={[styles.copy, !code && styles.idle]}
        >
          <BitmapIcon icon="copy" tintColor={teal} iconStyle={styles.icon} />
        </Pressable>
      </View>
      <PrimaryText accessibilityLiveRegion="polite" style={styles.message}>
        {isMissing && translate('app_error:General.Error.title')}
        {isCopied && translate('app_screens:MGM_copy_code_message')}
      </PrimaryText>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { width: '100%', maxWidth: 400, gap: 8 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    paddingLeft: 56,
    borderWidth: 1,
    borderColor: '#EEEEEE',
    borderRadius: 12,
    backgroundColor: 'white',
  },
  code: { flex: 1, alignItems: 'center' },
  copy: { width: 56, height: 56, alignItems: 'center', justifyContent: 'center' },
  idle: { opacity: 0.4 },
  icon: { width: 24, height: 24 },
  message: { minHeight: 20, textAlign: 'center' },
});
