import { Image, StyleSheet, View } from 'react-native';
import activePicture from '@/assets/images/membership_active.png';
import inactivePicture from '@/assets/images/membership_inactive.png';
import { BitmapIcon } from '@/components/Icons/BitmapIcon';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { membershipDates } from '../subscription/membershipDates';
import { subscriptionSelector } from '../subscription/slice';

/** The member's package, and what comes next. It is green while the membership runs, and grey while it rests. */
export function MembershipCard() {
  const membership = useAppSelector(subscriptionSelector);
  const styles = useThemedStyles(createStyles);
  const isActive = membership.status === 'active';
  const [course, charge] = membershipDates(membership);
  if (!membership.packageId) return null;
  return (
    <View style={styles.card}>
      <Image aria-hidden source={isActive ? activePicture : inactivePicture} style={styles.picture} />
      <View style={styles.head}>
        <View style={styles.words}>
          <PrimaryText type="label" style={styles.text}>
            {translate(
              isActive
                ? 'app_manageSubscription:MembershipCard.title.label'
                : 'app_menu:Menu.subscription.label',
            )}
          </PrimaryText>
          <PrimaryText type="header-3" role="heading" style={styles.text}>
            {translate(`app_manageSubscription:PackageDetail.${membership.packageId}`)}
          </PrimaryText>
        </View>
        <View style={styles.mark}>
          <BitmapIcon icon="fotella" iconStyle={[styles.markIcon, !isActive && styles.greyIcon]} />
        </View>
      </View>
      <View>
        <PrimaryText numberOfLines={2} adjustsFontSizeToFit style={styles.text}>
          {course}
        </PrimaryText>
        <PrimaryText type="label" numberOfLines={1} adjustsFontSizeToFit style={[styles.text, styles.charge]}>
          {charge}
        </PrimaryText>
      </View>
    </View>
  );
}

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    card: {
      width: 320,
      maxWidth: '100%',
      minHeight: 180,
      alignSelf: 'center',
      justifyContent: 'space-between',
      gap: 12,
      padding: 16,
      borderRadius: 16,
      overflow: 'hidden',
      boxShadow: '0 2px 8px rgba(0, 0, 0, 0.16)',
      // Under white words, until the picture has come.
      backgroundColor: table['colors-grey'],
    },
    picture: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
    head: { flexDirection: 'row', gap: 12 },
    words: { flex: 1, gap: 4 },
    text: { color: 'white' },
    charge: { textAlign: 'right' },
    mark: {
      width: 37,
      height: 37,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 12,
      backgroundColor: 'white',
    },
    markIcon: { width: 25, height: 25, tintColor: table['button-1-color'] },
    greyIcon: { tintColor: table['colors-inactive'] },
  });
