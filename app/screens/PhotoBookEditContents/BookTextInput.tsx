import { StyleSheet, View } from 'react-native';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { TextInput, type TextInputProps } from '@/components/TextInput/TextInput';
import { useTable } from '@/components/theme/ThemeProvider';
import { inTitleCase } from '@/core/texts/inTitleCase';
import { translate } from '@/core/texts/translate';
import type { TextElement } from '@/photoBooks/layouts/types';
import { acceptedText } from '@/photoBooks/model/bookTexts';

interface BookTextInputProps extends TextInputProps {
  title: string;
  value: string;
  limit: number;
  /** Where a text of several lines stands. */
  place?: TextElement;
  onChangeText: (text: string) => void;
}

/** A text of a book, with the room that is left for it. What cannot be printed does not get in. */
export function BookTextInput({
  title,
  value,
  limit,
  place,
  onChangeText,
  ...inputProps
}: BookTextInputProps) {
  const table = useTable();
  const left = limit - value.length;
  return (
    <View style={styles.input}>
      <View style={styles.row}>
        <PrimaryText type="label">{inTitleCase(title)}</PrimaryText>
        <PrimaryText type="detail-text" fill={table[left === 0 ? 'text-error' : 'dark-green-alt']}>
          {translate('app_photobooks:photo_book_text_title_characters_remaining', { count: left })}
        </PrimaryText>
      </View>
      <TextInput
        accessibilityLabel={title}
        showsRemaining={false}
        autoCapitalize="sentences"
        // While a text is longer than its field takes, iPhones refuse each change, and so also that it gets shorter.
        maxLength={place ? undefined : Math.max(limit, value.length)}
        value={value}
        onChangeText={(typed) => {
          const text = acceptedText(typed, value, limit, place);
          if (text !== value) onChangeText(text);
        }}
        {...inputProps}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  input: { width: '100%', maxWidth: 500, alignSelf: 'center', marginBottom: 12 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
