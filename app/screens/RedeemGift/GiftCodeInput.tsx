import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { BitmapIcon } from '@/components/Icons/BitmapIcon';
import { TextInput, type TextInputProps } from '@/components/TextInput/TextInput';

interface GiftCodeInputProps extends TextInputProps {
  /** Of the row: the colour of its border. */
  containerStyle?: StyleProp<ViewStyle>;
}

/** Takes the code of a gift card. */
export const GiftCodeInput = ({ containerStyle, style, ...fieldProps }: GiftCodeInputProps) => (
  <View style={[styles.row, containerStyle]}>
    <BitmapIcon icon="gift" tintColor="#888888" iconStyle={styles.icon} />
    <TextInput
      placeholderTextColor="blue"
      autoCorrect={false}
      {...fieldProps}
      containerStyle={styles.frame}
      style={[styles.field, style]}
    />
  </View>
);

const styles = StyleSheet.create({
  row: {
    width: '100%',
    maxWidth: 500,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 12,
    borderWidth: 2,
    borderRadius: 12,
    backgroundColor: 'white',
  },
  icon: { width: 24, height: 24 },
  frame: { flex: 1, marginVertical: 0 },
  field: { minHeight: 52, borderWidth: 0, outlineWidth: 0, backgroundColor: 'transparent' },
});
