/*
 * Shows the order with its price and lets the member pick a method. A pick in the list is only
 * remembered here, by its type; the button hands the whole method to `onChosen`. As long as there
 * is no method, a spinner takes the place of the list and the button has no handler.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { SingleChoice } from '@/components/SingleChoice';
import { Spinner } from '@/components/Spinner';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { translate } from '@/core/texts/translate';
import type { PaymentMethod } from '../types';
import { MethodMark } from './MethodMark';

interface WaysToPayProps {
  price: string;
  /** The order's number. */
  reference: string;
  /** Undefined until the payment service has named them. */
  methods: PaymentMethod[] | undefined;
  /**
   * Runs on the press of the button, not on a change in the list.
   */
  onChosen: (method: PaymentMethod) => void;
}

export function WaysToPay({ price, reference, methods = [], onChosen }: WaysToPayProps) {
  const [type, setType] = useState<string>();
  // Worked out at each render, so the first method is chosen as soon as the list arrives, without
  // an effect. With "ideal" and "visa" it is "ideal" until the member picks "visa"; a type that is
  // not in the list falls back to the first as well.
  const chosen = methods.find((method) => method.type === type) ?? methods[0];
  return (
    <View style={styles.column}>
      <View style={styles.amount}>
        <PrimaryText type="label">{translate('app_payment:sheet.order', { reference })}</PrimaryText>
        <PrimaryText role="heading" style={styles.price}>
          {price}
        </PrimaryText>
      </View>
      {chosen ? (
        <SingleChoice
          label={translate('app_payment:sheet.method')}
          choices={methods.map((method) => ({
            value: method.type,
            label: method.name,
            mark: <MethodMark type={method.type} />,
          }))}
          value={chosen.type}
          onChange={setType}
        />
      ) : (
        <Spinner style={styles.loading} />
      )}
      <ButtonPrimary onPress={chosen && (() => onChosen(chosen))}>
        {translate('app_payment:sheet.pay', { price })}
      </ButtonPrimary>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 24, paddingHorizontal: 16, paddingTop: 8 },
  amount: { alignItems: 'center', gap: 4 },
  price: { fontSize: 34, lineHeight: 42, fontWeight: 'bold' },
  loading: { height: 232 },
});
