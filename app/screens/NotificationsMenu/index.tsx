import { StyleSheet, View } from 'react-native';
import { BitmapIcon } from '@/components/Icons/BitmapIcon';
import { MenuPage } from '@/components/Menu/MenuPage';
import { MenuSection } from '@/components/Menu/MenuSection';
import { NotificationPermission } from './NotificationPermission';
import { PreferredLanguage } from './PreferredLanguage';

/** How the service reaches the member, and in which language. */
export const NotificationsMenu = () => (
  <MenuPage>
    <MenuSection>
      <View style={styles.language}>
        <BitmapIcon icon="language" iconStyle={styles.icon} />
        <View style={styles.picker}>
          <PreferredLanguage />
        </View>
      </View>
      <NotificationPermission />
    </MenuSection>
  </MenuPage>
);

const styles = StyleSheet.create({
  language: { flexDirection: 'row', gap: 12, padding: 16 },
  icon: { width: 28, height: 26 },
  picker: { flex: 1 },
});
