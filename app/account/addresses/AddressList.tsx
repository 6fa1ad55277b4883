/*
 * Lays out addresses in one scrolling column, with a header and a footer that scroll along. The
 * caller draws each address; the list adds the space between them and the background.
 */
import type { ReactElement, Ref } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { useTable } from '@/components/theme/ThemeProvider';
import type { Address } from './types';

interface AddressListProps {
  /**
   * Their ids serve as keys, so each may occur once.
   */
  addresses: Address[];
  renderAddress: (address: Address) => ReactElement;
  /**
   * An element and not a component, so that a new render of the caller updates it in place and a
   * field in it keeps its focus.
   */
  header: ReactElement;
  footer: ReactElement;
  listRef?: Ref<FlatList<Address>>;
}

/** A page of addresses, of which only those in sight are drawn. */
export function AddressList({ addresses, renderAddress, header, footer, listRef }: AddressListProps) {
  const table = useTable();
  return (
    <OfflineBannerContainer style={{ backgroundColor: table['background-primary'] }}>
      <FlatList
        ref={listRef}
        data={addresses}
        keyExtractor={({ addressId }) => addressId}
        renderItem={({ item }) => <View style={styles.item}>{renderAddress(item)}</View>}
        ListHeaderComponent={header}
        ListFooterComponent={footer}
        windowSize={5}
        contentContainerStyle={styles.content}
      />
    </OfflineBannerContainer>
  );
}

/**
 * The padding is part of the width: 532 less 16 on either side leaves at most 500 for an address.
 */
const styles = StyleSheet.create({
  content: { width: '100%', maxWidth: 532, alignSelf: 'center', padding: 16, paddingBottom: 48 },
  item: { paddingBottom: 12 },
});
