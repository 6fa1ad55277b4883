import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BitmapIcon } from '@/components/Icons/BitmapIcon';
import { TextInput, type TextInputProps } from '@/components/TextInput/TextInput';
import { useTable } from '@/components/theme/ThemeProvider';
import { openLink } from '@/core/device/openLink';
import { translate } from '@/core/texts/translate';

const answersTo = (query: string) =>
  translate('app_screens:CustomerService.searchQuery.reamazeBaseUrl') +
  encodeURIComponent(query.trim().toLowerCase());

/** Looks a question up on the pages of the help desk. */
export function ServiceDeskSearchBar(fieldProps: TextInputProps) {
  const [query, setQuery] = useState('');
  const iconColor = useTable()['colors-inactive'];
  const search = async () => {
    if (await openLink(answersTo(query))) setQuery('');
  };
  return (
    <View>
      <TextInput
        placeholder={translate('app_screens:CustomerService.searchQuestions.placeholder')}
        returnKeyType="search"
        {...fieldProps}
        value={query}
        onChangeText={setQuery}
        onSubmitEditing={search}
        containerStyle={styles.frame}
        style={styles.field}
      />
      <View style={styles.icon}>
        <BitmapIcon icon="search" iconStyle={[styles.glass, { tintColor: iconColor }]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { maxWidth: 560, marginVertical: 0 },
  field: { maxWidth: 560, borderRadius: 12, paddingLeft: 16, paddingRight: 48, fontSize: 16 },
  // A press on it reaches the field.
  icon: { position: 'absolute', right: 16, height: '100%', justifyContent: 'center', pointerEvents: 'none' },
  glass: { width: 20, height: 20 },
});
