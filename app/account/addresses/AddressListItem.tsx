/*
 * Draws an address as a row that can be pressed, with a star that tells whether it is the chosen
 * one and, where allowed, a bin to delete it. Choosing is left to the caller, who gives the state
 * and the handler. Deleting is done here: the bin asks first, then sends the deletion to the store
 * and reports a failure.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { BitmapIcon } from '@/components/Icons/BitmapIcon';
import { Pressable } from '@/components/Pressable';
import { Spinner } from '@/components/Spinner';
import { ink } from '@/components/theme/colors';
import { useTable } from '@/components/theme/ThemeProvider';
import { trackEvent } from '@/core/analytics/tracker';
import { triggerHapticFeedback } from '@/core/device/hapticFeedback';
import { useAppDispatch } from '@/core/store/hooks';
import { tellFailure } from '@/core/tellFailure';
import { translate } from '@/core/texts/translate';
import { useSingleRun } from '@/core/useSingleRun';
import { dialogs } from '@/platform/dialogs';
import { AddressContainer } from './AddressContainer';
import { deleteUserAddress } from './operations';

interface AddressListItemProps {
  /**
   * Without one, the row shows the text that AddressContainer has for it, and no bin.
   */
  addressId?: string;
  /**
   * In a preview, leaving it out differs from false: false makes the row a checkbox that is not
   * ticked.
   */
  checked?: boolean;
  /**
   * Without it the row cannot be pressed, though the bin still can.
   */
  onPress?: () => void;
  /** Shown under the address. */
  detail?: ReactNode;
  addressItemStyle?: StyleProp<TextStyle>;
  /**
   * Has no effect in a preview or without an address id.
   */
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
  // Decides what a screen reader hears. A row outside a preview is a checkbox, as is a preview
  // with `checked` true or false; a preview without it is a plain button and has no ticked state.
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
        style={styles.address}
      >
        <View style={styles.lines}>
          <AddressContainer addressId={addressId} style={addressItemStyle} />
          {detail && <View style={styles.detail}>{detail}</View>}
        </View>
        {!isPreview &&
          (isBusy ? (
            <Spinner size={20} color={ink} style={styles.busy} />
          ) : (
            <BitmapIcon icon={star} tint={false} iconStyle={styles.icon} />
          ))}
      </Pressable>
      {allowDeletion && !isPreview && addressId && <DeleteButton addressId={addressId} />}
    </View>
  );
}

/**
 * A component of its own, so that each row keeps its own state of deleting, and one spinner does
 * not show in all of them.
 */
function DeleteButton({ addressId }: { addressId: string }) {
  const dispatch = useAppDispatch();
  const [isDeleting, run] = useSingleRun();
  const remove = () =>
    run(async () => {
      trackEvent('delete_address');
      // A failure is caught here and told, so it goes no further. The address then stays in the
      // book, and the bin can be pressed again.
      await dispatch(deleteUserAddress(addressId)).catch(tellFailure);
    });
  // Nothing is deleted before the member agrees: `remove` hangs on the OK button, and Cancel has
  // no action.
  const confirm = () => {
    triggerHapticFeedback();
    dialogs.alert('', translate('app_screens:ProfileAddresses_delete_confirmation'), [
      { text: translate('app_common:cancel'), style: 'cancel' },
      { text: translate('app_common:ok'), onPress: remove },
    ]);
  };
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={translate('app_screens:ProfileAddresses_delete')}
      aria-busy={isDeleting}
      disabled={isDeleting}
      onPress={confirm}
      style={styles.bin}
    >
      {isDeleting ? (
        <Spinner size={20} color={ink} />
      ) : (
        <BitmapIcon icon="trash" tintColor={ink} iconStyle={styles.icon} />
      )}
    </Pressable>
  );
}

/**
 * The sizes depend on each other. The bin takes up 4 to 48 from the right edge, and the text ends
 * at 48 too: 16 of padding, 20 of star and 12 of gap. The trash icon, centred in its 44, lies 4 +
 * 12 = 16 from the edge, right under the star.
 */
const styles = StyleSheet.create({
  row: { borderRadius: 8 },
  address: { flexDirection: 'row', gap: 12, padding: 16 },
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
