import { Image, StyleSheet, View } from 'react-native';
import { isUserAnonymous, userEmailSelector } from '@/account/user/slice';
import avatar from '@/assets/images/avatar.png';
import { BitmapIcon } from '@/components/Icons/BitmapIcon';
import { MenuSection } from '@/components/Menu/MenuSection';
import { PressableHaptic } from '@/components/PressableHaptic';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { menuListItemChevron } from '@/components/theme/layoutStyles';
import { formatDate } from '@/core/dates/dateTexts';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { auth } from '@/platform/auth';

function Member() {
  const email = useAppSelector(userEmailSelector);
  const createdAt = auth.current()?.createdAt;
  if (isUserAnonymous() !== false) {
    return <PrimaryText type="body-bold">{translate('app_menu:ProfileSection.signIn.label')}</PrimaryText>;
  }
  return (
    <>
      <PrimaryText type="body-bold" numberOfLines={1}>
        {email}
      </PrimaryText>
      {createdAt && (
        <PrimaryText type="label">
          {translate('app_menu:ProfileSection.memberSince.label', { date: formatDate(createdAt) })}
        </PrimaryText>
      )}
    </>
  );
}

/** Who is signed in, and the way to their record. */
export const ProfileSection = ({ onPress }: { onPress: () => void }) => (
  <MenuSection title={translate('app_menu:ProfileSection.title')}>
    <PressableHaptic onPress={onPress} style={styles.row}>
      <Image source={avatar} style={styles.avatar} />
      <View style={styles.member}>
        <Member />
      </View>
      <BitmapIcon icon="chevron_right" iconStyle={menuListItemChevron} />
    </PressableHaptic>
  </MenuSection>
);

const styles = StyleSheet.create({
  row: { minHeight: 80, flexDirection: 'row', alignItems: 'center', padding: 16, gap: 12 },
  avatar: { width: 48, height: 48, borderRadius: 24 },
  member: { flex: 1, gap: 2 },
});
