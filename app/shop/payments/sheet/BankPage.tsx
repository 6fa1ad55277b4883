/*
 * Lets the person at the sheet choose how a payment ends, in place of a real bank. Each button
 * hands one result code to `onEnd`, or leads back through `onBack`. The page keeps no state and
 * sends nothing itself: the parent decides what a choice sets off and says through `isBusy` that
 * it is under way.
 */
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/Pressable';
import { Spinner } from '@/components/Spinner';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { Text } from '@/platform/text';
import type { PaymentMethod, PaymentResultCode } from '../types';

/**
 * Every result code except 'Authorised', which has the main button to itself. The buttons appear
 * in this order, and their labels serve as React keys, so no two may be the same.
 */
const otherEnds: [PaymentResultCode, label: string][] = [
  ['Received', 'Pay, and let the money arrive later'],
  ['Pending', 'Leave the payment pending'],
  ['Refused', 'Refuse the payment'],
  ['Cancelled', 'Cancel the payment'],
  ['Error', 'Let something go wrong'],
];

interface BankPageProps {
  price: string;
  reference: string;
  method: PaymentMethod;
  /**
   * Disables and dims all the buttons, the way back included, and puts a spinner where the
   * method's name stood.
   */
  isBusy: boolean;
  onBack: () => void;
  onEnd: (resultCode: PaymentResultCode) => void;
}

/** Where a payment service would show the page of a bank. No money moves here, and its words are its own. */
export function BankPage({ price, reference, method, isBusy, onBack, onEnd }: BankPageProps) {
  const styles = useThemedStyles(createStyles);
  // Called as a plain function and not rendered as a component: a component defined in here would
  // be a new type at each render, and React would then mount its buttons afresh.
  const button = (label: string, onPress: () => void, isMain = false) => (
    <Pressable
      key={label}
      accessibilityRole="button"
      disabled={isBusy}
      onPress={onPress}
      style={({ pressed }) => [styles.button, isMain && styles.main, (pressed || isBusy) && styles.dim]}
    >
      <Text style={[styles.label, isMain && styles.mainLabel]}>{label}</Text>
    </Pressable>
  );
  return (
    <View style={styles.page}>
      <View style={styles.head}>
        <Text role="heading" style={styles.name}>
          Test bank
        </Text>
        {isBusy ? <Spinner size="small" /> : <Text style={styles.text}>{method.name}</Text>}
      </View>
      <Text style={styles.text}>
        {`${price} to fotella for order ${reference}. No money moves: choose how the payment ends.`}
      </Text>
      {button(`Pay ${price}`, () => onEnd('Authorised'), true)}
      {otherEnds.map(([resultCode, label]) => button(label, () => onEnd(resultCode)))}
      {button('Back to the ways to pay', onBack)}
    </View>
  );
}

/**
 * Later entries of a style array win, so `main` replaces the border colour of `button`, and `dim`
 * fades whatever the others have drawn.
 */
const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    page: { marginHorizontal: 8, padding: 16, gap: 8, backgroundColor: table['background-basic-color-5'] },
    head: { height: 32, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    name: { fontSize: 20, fontWeight: 'bold', color: table['themed-text-high-contrast'] },
    text: { fontSize: 14, lineHeight: 20, color: table['themed-text-soft'] },
    button: {
      minHeight: 44,
      justifyContent: 'center',
      paddingHorizontal: 12,
      borderWidth: 1,
      borderRadius: 2,
      borderColor: table['colors-border-1'],
    },
    main: { marginTop: 8, backgroundColor: '#1F4E8C', borderColor: '#1F4E8C' },
    dim: { opacity: 0.5 },
    label: { fontSize: 15, color: table['themed-text-high-contrast'] },
    mainLabel: { fontWeight: 'bold', textAlign: 'center', color: 'white' },
  });
