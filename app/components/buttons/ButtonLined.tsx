/*
 * Hands its props on to `ButtonPrimary` and sets only the label's padding.
 */
import { StyleSheet } from 'react-native';
import { ButtonPrimary, type ButtonPrimaryProps } from './ButtonPrimary';

type ButtonLinedProps = Omit<
  ButtonPrimaryProps,
  'onLongPress' | 'styleType' | 'numberOfLines' | 'labelStyle'
>;

/** A `ButtonPrimary` with more room for its label. */
export const ButtonLined = (props: ButtonLinedProps) => (
  <ButtonPrimary {...props} labelStyle={styles.label} />
);

/**
 * `PillButton` sets 14 at the sides, which outranks this general padding: the 8 counts above and
 * below.
 */
const styles = StyleSheet.create({ label: { padding: 8 } });
