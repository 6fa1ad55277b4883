import { StyleSheet, View } from 'react-native';
import { AddressList } from '@/account/addresses/AddressList';
import type { Address } from '@/account/addresses/types';
import { BottomBarContainer } from '@/components/BottomBarContainer';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { EditToolIcon } from '@/components/Icons/EditToolIcon';
import { PressableHaptic } from '@/components/PressableHaptic';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { getColor } from '@/components/theme/colors';
import { useTable } from '@/components/theme/ThemeProvider';
import { trackEvent } from '@/core/analytics/tracker';
import { translate } from '@/core/texts/translate';
import { go } from '@/navigation/go';
import type { FormattedProduct } from '@/shop/shop/types';
import { AddressRow } from './AddressRow';

interface AddressChoiceProps {
  title: string;
  description: string;
  addresses: Address[];
  /** By id, in the order of choice. */
  chosen: string[];
  toggle: (addressId: string) => void;
  /** Of one more copy of the set. */
  price?: FormattedProduct['amount'];
  /** The addresses that cost nothing more, by id. */
  included?: string[];
  isSending: boolean;
  send: () => void;
  onAddressSave?: (address: Address) => void;
}

function sendLabel(count: number): string {
  const kind = ['inactive', 'singular'][count] ?? 'plural';
  return translate(`app_screens:OrderAddresses.sendButton.${kind}.label`, { count });
}

/** Lets the member choose who gets a photo set. */
export function AddressChoice({
  title,
  description,
  addresses,
  chosen,
  toggle,
  price,
  included = [],
  isSending,
  send,
  onAddressSave,
}: AddressChoiceProps) {
  const table = useTable();
  const add = () => {
    trackEvent('add_new_address');
    go('EditAddress', { state: 'new', onAddressSave });
  };
  return (
    <View style={styles.screen}>
      <AddressList
        addresses={addresses}
        renderAddress={({ addressId }) => (
          <AddressRow
            addressId={addressId}
            isChosen={chosen.includes(addressId)}
            isIncluded={included.includes(addressId)}
            price={price}
            onPress={isSending ? undefined : () => toggle(addressId)}
          />
        )}
        header={
          <View style={styles.header}>
            <PrimaryText type="body-bold" accessibilityRole="header" style={[styles.centred, styles.title]}>
              {title}
            </PrimaryText>
            <PrimaryText style={styles.centred}>{description}</PrimaryText>
          </View>
        }
        footer={
          <PressableHaptic accessibilityRole="button" onPress={add} style={styles.add}>
            <View style={styles.plus}>
              <EditToolIcon fill={getColor('BODY_TEXT')} style={styles.icon} />
            </View>
            <PrimaryText>{translate('app_screens:add_a_new_address')}</PrimaryText>
          </PressableHaptic>
        }
      />
      {addresses.length > 0 && (
        <BottomBarContainer style={{ backgroundColor: table['background-primary'] }}>
          <ButtonPrimary inactive={chosen.length === 0} isLoading={isSending} onPress={send}>
            {sendLabel(chosen.length)}
          </ButtonPrimary>
        </BottomBarContainer>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: { gap: 8, paddingTop: 8, paddingBottom: 20 },
  centred: { textAlign: 'center' },
  title: { textTransform: 'uppercase' },
  // The send button lies over the end of the page.
  add: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 80 },
  plus: {
    width: 36,
    height: 36,
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: 'white',
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.25)',
  },
  icon: { width: 15, height: 15 },
});
