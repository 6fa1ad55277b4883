/*
 * Fills the address screen when there are no addresses yet, with a picture, a text and a button
 * that hands the adding over to the parent.
 */
import { Image, StyleSheet } from 'react-native';
import house from '@/assets/images/house_image.png';
import { translate } from '@/core/texts/translate';
import { ScreenMessage } from '@/navigation/ScreenMessage';

export const ProfileAddressesEmptyState = ({ onAdd }: { onAdd: () => void }) => (
  <ScreenMessage
    picture={<Image source={house} style={styles.house} />}
    title={translate('app_screens:ProfileAddresses.emptyState.title')}
    text={translate('app_screens:ProfileAddresses.emptyState.body')}
    button={translate('app_screens:ProfileAddresses.addAddress.button')}
    onPress={onAdd}
  />
);

/**
 * With contain the whole picture is scaled into the 160 points of height and nothing is cut off.
 */
const styles = StyleSheet.create({ house: { width: '100%', height: 160, resizeMode: 'contain' } });
