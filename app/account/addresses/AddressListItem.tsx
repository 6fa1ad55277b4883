import type { ReactNode } from 'react';
import { ActivityIndicator, Pressable, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { BitmapIcon } from '@/components/Icons/BitmapIcon';
import { useTable } from '@/components/theme/ThemeProvider';
import { trackEvent } from '@/core/analytics/tracker';
import { triggerHapticFeedback } from '@/core/device/hapticFeedback';
import { showGeneralError } from '@/core/generalError';
import { useAppDispatch } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { useSingleRun } from '@/core/useSingleRun';
import { dialogs } from '@/platform/dialogs';
import { AddressContainer } from './AddressContainer';
import { deleteUserAddress } from './operations';

/** The rows are light in the dark too. */
const INK = '#333';

interface AddressListItemProps {
  addressId?: string;
  checked?: boolean;
  onPress?: () => void;
  /** Shown under the address. */
  detail?: ReactNode;
  addressItemStyle?: StyleProp<TextStyle>;
  allowDeletion?: boolean;
  /** Without star and bin. With `checked` it can be chosen all the same. */
  isPreview?: boolean;
  /** It is about to be checked. */
  isBusy?: boolean;
}

/** An address to choose. */
export function AddressListItem({
  addressId,
  checked,
  onPress,
  detail,
  addressItemStyle,
  allowDeletion = false,
  isPreview = false,
  isBusy = false,
}: AddressListItemProps) {
  const table = useTable();
  const background = checked ? 'colors-mint-green' : 'order-addresses-list-item-unselected';
  const isChoice = !isPreview || checked !== undefined;
  const star = checked ? 'star_filled' : 'star_unfilled';
  return (
    <View style={[styles.row, { backgroundColor: table[background] }]}>
      <Pressable
        role={isChoice ? 'checkbox' : 'button'}
        aria-checked={isChoice ? Boolean(checked) : undefined}
        aria-busy={isBusy}
        disabled={!onPress}
        onPress={onPress}
        style={({ pressed }) => [styles.address, pressed && styles.pressed]}
      >
        <View style={styles.lines}>
          <AddressContainer addressId={addressId} style={addressItemStyle} />
          {detail && <View style={styles.detail}>{detail}</View>}
        </View>
        {!isPreview &&
          (isBusy ? (
            <ActivityIndicator size={20} color={INK} style={styles.busy} />
          ) : (
            <BitmapIcon icon={star} tint={false} iconStyle={styles.icon} />
          ))}
      </Pressable>
      {allowDeletion && !isPreview && addressId && <DeleteButton addressId={addressId} />}
    </View>
  );
}

function DeleteButton({ addressId }: { addressId: string }) {
  const dispatch = useAppDispatch();
  const [isDeleting, run] = useSingleRun();
  const remove = () =>
    run(async () => {
      trackEvent('delete_address');
      if (!(await dispatch(deleteUserAddress(addressId)))) showGeneralError();
    });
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
      aria-busy={isDeleting}
      disabled={isDeleting}
      onPress={confirm}
      style={({ pressed }) => [styles.bin, pressed && styles.pressed]}
    >
      {isDeleting ? (
        <ActivityIndicator size={20} color={INK} />
      ) : (
        <BitmapIcon icon="trash" tintColor={INK} iconStyle={styles.icon} />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { borderRadius: 8 },
  address: { flexDirection: 'row', gap: 12, padding: 16 },
  pressed: { opacity: 0.5 },
  lines: { flex: 1 },
  detail: { alignSelf: 'flex-end' },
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
  busy: { alignSelf: 'flex-start' },
});
