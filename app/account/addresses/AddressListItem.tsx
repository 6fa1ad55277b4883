import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { BitmapIcon } from '@/components/Icons/BitmapIcon';
import { useTable } from '@/components/theme/ThemeProvider';
import { trackEvent } from '@/core/analytics/tracker';
import { triggerHapticFeedback } from '@/core/device/hapticFeedback';
import { showGeneralError } from '@/core/generalError';
import { useAppDispatch } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { dialogs } from '@/platform/dialogs';
import { AddressContainer } from './AddressContainer';
import { deleteUserAddress } from './operations';

interface AddressListItemProps {
  addressId?: string;
  checked?: boolean;
  onPress?: () => void;
  /** Shown under the address. */
  detail?: ReactNode;
  addressItemStyle?: StyleProp<TextStyle>;
  allowDeletion?: boolean;
  /** Without star and bin. */
  isPreview?: boolean;
}

/** An address to choose. */
export function AddressListItem({
  addressId,
  checked = false,
  onPress,
  detail,
  addressItemStyle,
  allowDeletion = false,
  isPreview = false,
}: AddressListItemProps) {
  const table = useTable();
  const background = checked ? 'colors-mint-green' : 'order-addresses-list-item-unselected';
  const star = checked ? 'star_filled' : 'star_unfilled';
  return (
    <View style={[styles.row, { backgroundColor: table[background] }]}>
      <Pressable
        role={isPreview ? 'button' : 'checkbox'}
        aria-checked={isPreview ? undefined : checked}
        disabled={!onPress}
        onPress={onPress}
        style={({ pressed }) => [styles.address, pressed && styles.pressed]}
      >
        <View style={styles.lines}>
          <AddressContainer addressId={addressId} style={addressItemStyle} />
          {detail && <View style={styles.detail}>{detail}</View>}
        </View>
        {!isPreview && <BitmapIcon icon={star} tint={false} iconStyle={styles.star} />}
      </Pressable>
      {allowDeletion && !isPreview && addressId && <DeleteButton addressId={addressId} />}
    </View>
  );
}

function DeleteButton({ addressId }: { addressId: string }) {
  const dispatch = useAppDispatch();
  const remove = async () => {
    trackEvent('delete_address');
    if (!(await dispatch(deleteUserAddress(addressId)))) showGeneralError();
  };
  const confirm = () => {
    triggerHapticFeedback();
    dialogs.alert('', translate('app_screens:ProfileAddresses_delete_confirmation'), [
      { text: 'Cancel', style: 'cancel' },
      { text: 'OK', onPress: remove },
    ]);
  };
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={translate('app_screens:ProfileAddresses_delete')}
      onPress={confirm}
      style={({ pressed }) => [styles.bin, pressed && styles.pressed]}
    >
      <BitmapIcon icon="trash" tintColor="#333" iconStyle={styles.icon} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { borderRadius: 8 },
  address: { flexDirection: 'row', gap: 12, padding: 16 },
  pressed: { opacity: 0.5 },
  lines: { flex: 1 },
  detail: { alignSelf: 'flex-end' },
  star: { width: 20, height: 20 },
  // Beside the pressable address, not in it: a screen reader could not reach it there.
  bin: {
    position: 'absolute',
    right: 4,
    bottom: 4,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  icon: { width: 20, height: 20 },
});
