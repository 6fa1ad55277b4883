import { StyleSheet } from 'react-native';
import { CompatImage } from '@/components/CompatImage';
import { Pressable } from '@/components/Pressable';
import { trackEvent } from '@/core/analytics/tracker';
import { i18n } from '@/core/texts/i18n';
import { translate } from '@/core/texts/translate';
import { go } from '@/navigation/go';
import { MEMORY_BOX } from '@/shop/shop/skuGroups';

const PROMOTION = 'app_components:PictureOrderFulfilled.PromoCard.action';

/** What a promotion can lead to, as its text names it. */
const promotions: Record<string, () => void> = {
  shop: () => go('Home_tab'),
  drafts: () => go('Drafts'),
  mgm: () => go('MemberGetMemberScreen_Modal'),
  manage_subscription: () => go('ProfileSubscription_Modal'),
  profile: () => go('Profile'),
};

function openPromotion(): void {
  if (!i18n.exists(PROMOTION)) return;
  const action = translate(PROMOTION);
  trackEvent('promo_banner_from_uploading_countdown', { action });
  promotions[action]?.();
}

/** Pictures that a translation file can add. */
export const PictureCards = () => (
  <>
    <PictureCard
      name="MemoryBox"
      label={translate(`products:${MEMORY_BOX}.title`)}
      onPress={() => go('ProductDetail', { productSku: MEMORY_BOX })}
    />
    <PictureCard name="PromoCard" label={translate(PROMOTION)} onPress={openPromotion} />
  </>
);

function PictureCard({ name, label, onPress }: { name: string; label: string; onPress: () => void }) {
  const key = `app_components:PictureOrderFulfilled.${name}.image`;
  if (!i18n.exists(key)) return null;
  return (
    <Pressable accessibilityRole="button" accessibilityLabel={label} onPress={onPress}>
      <CompatImage source={{ uri: translate(key) }} style={styles.picture} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: 1.5, borderRadius: 10, backgroundColor: '#FCF4ED' },
});
