import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AddressListItem } from '@/account/addresses/AddressListItem';
import type { Address } from '@/account/addresses/types';
import { useAddressBook } from '@/account/addresses/useAddressBook';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { FormPage } from '@/components/FormPage';
import { Spinner } from '@/components/Spinner';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { trackScreenChange } from '@/core/analytics/tracker';
import { swallowed } from '@/core/backend/swallowed';
import { delay } from '@/core/device/delay';
import { translate } from '@/core/texts/translate';
import { useStillHere } from '@/core/useStillHere';
import { go } from '@/navigation/go';
import { MissingContent } from '@/navigation/MissingContent';
import type { ScreenProps } from '@/navigation/routes/params';

/** In milliseconds: the address book closes meanwhile. */
const UNTIL_CLOSED = 1000;

type Props = ScreenProps<'OrderResolution_NotReceived_AddressConfirmation'>;

/** An order that never came may have had a wrong address. */
export function OrderResolution_NotReceived_AddressConfirmation({ route }: Props) {
  const { order, supportReason } = route.params;
  const { addresses, phase, load } = useAddressBook();
  const isKnown = addresses.some(({ addressId }) => addressId === order.addressId);
  useEffect(() => trackScreenChange('OrderResolution_AddressConfirmation'), []);

  const send = (addressId: string) => go('OrderResolution_Submission', { order, supportReason, addressId });
  const { isChoosing, choose } = useOtherAddress(send);
  if (!isKnown && phase !== 'loaded') {
    return <MissingContent isLoading={phase === 'loading'} onRetry={load} />;
  }
  const addressId = isKnown ? order.addressId : undefined;
  return (
    <FormPage>
      <View style={styles.content}>
        <PrimaryText type="header-3" role="heading">
          {translate('app_smartsupport:NotReceived.AddressConfirmation.title')}
        </PrimaryText>
        {isChoosing ? <Waiting /> : <Question addressId={addressId} onConfirm={send} onChange={choose} />}
      </View>
    </FormPage>
  );
}

const Waiting = () => (
  <View accessibilityLiveRegion="polite" style={styles.wait}>
    <PrimaryText>{translate('app_smartsupport:PleaseWait.label')}</PrimaryText>
    <Spinner size="large" />
  </View>
);

interface QuestionProps {
  /** Undefined for an address that is no longer in the book. */
  addressId?: string;
  onConfirm: (addressId: string) => void;
  onChange: () => void;
}

function Question({ addressId, onConfirm, onChange }: QuestionProps) {
  if (!addressId) {
    return (
      <>
        <PrimaryText>{translate('app_screens:OrderStatus.shippedTo.unknown')}</PrimaryText>
        <ButtonPrimary onPress={onChange}>{translate('shop:Checkout.select_an_address')}</ButtonPrimary>
      </>
    );
  }
  return (
    <>
      <AddressListItem checked isPreview addressId={addressId} addressItemStyle={styles.address} />
      <PrimaryText style={styles.question}>
        {translate('app_smartsupport:AddressConfirmation.AddressConfirmation.IsAddressCorrect.label')}
      </PrimaryText>
      <ButtonPrimary onPress={() => onConfirm(addressId)}>
        {translate('app_smartsupport:AddressConfirmation.IsAddressCorrect.yes.button')}
      </ButtonPrimary>
      <ButtonPrimary onPress={onChange}>
        {translate('app_smartsupport:AddressConfirmation.IsAddressCorrect.no.button')}
      </ButtonPrimary>
    </>
  );
}

/** Lets the member choose another address in their address book. */
function useOtherAddress(send: (addressId: string) => void) {
  const [isChoosing, setChoosing] = useState(false);
  const hasChosen = useRef(false);
  const stillHere = useStillHere();
  // The address book can be closed without a choice.
  useFocusEffect(useCallback(() => setChoosing(hasChosen.current), []));

  const goOn = async ({ addressId }: Address) => {
    hasChosen.current = true;
    await delay(UNTIL_CLOSED);
    hasChosen.current = false;
    setChoosing(false);
    stillHere();
    send(addressId);
  };
  const choose = () => {
    setChoosing(true);
    go('ShippingAddressesModal', { onAddressSelection: (address) => swallowed(goOn(address)) });
  };
  return { isChoosing, choose };
}

const styles = StyleSheet.create({
  content: { gap: 20 },
  address: { color: '#333333' },
  question: { textAlign: 'center' },
  wait: { alignItems: 'center', gap: 20, paddingTop: 80 },
});
