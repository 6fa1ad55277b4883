/*
 * Searches for places while the member types, and hands the details of the chosen one to the
 * caller. The text drives the suggestions; pressing one fetches its details, which takes a second
 * request. During that request the list makes way for a spinner. The text is cleared after a
 * success and kept after a failure.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BitmapIcon } from '@/components/Icons/BitmapIcon';
import { LoadingIndicator } from '@/components/indicators/LoadingIndicator';
import { Pressable } from '@/components/Pressable';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { TextInput } from '@/components/TextInput/TextInput';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { tellFailure } from '@/core/tellFailure';
import { translate } from '@/core/texts/translate';
import { useSingleRun } from '@/core/useSingleRun';
import { placeSearch } from '@/platform/placeSearch';
import type { PlaceDetails } from '@/platform/placeSearch/types';
import { usePlaceSuggestions } from './usePlaceSuggestions';

/** Finds an address by a part of it. */
export function PlaceSearchField({ onFound }: { onFound: (place: PlaceDetails) => void }) {
  const styles = useThemedStyles(createStyles);
  const [text, setText] = useState('');
  // True from the press on a suggestion until its details have come or failed.
  const [isChosen, run] = useSingleRun();
  const found = usePlaceSuggestions(text);
  // Empty while a choice is being fetched, so that no second place can be pressed meanwhile.
  const places = Array.isArray(found) && !isChosen ? found : [];
  const label = translate('app_screens:AddressForm.autofill.label');
  // `found` is a list, the word 'failed', or nothing as yet. An empty list gives "no result"; with
  // nothing there, the comparison with 0 is false and no message is drawn.
  const message =
    (found === 'failed' && translate('app_error:General.Error.description')) ||
    (found?.length === 0 && translate('app_screens:AddressForm.autofill.NoResult'));

  const choose = (id: string) =>
    run(async () => {
      try {
        // An error thrown by the caller's `onFound` would be told in the same way as a failed
        // request.
        onFound(await placeSearch.details(id));
        // Comes after the details, so that a failure leaves the text and its suggestions there for
        // another try.
        setText('');
      } catch (error) {
        tellFailure(error);
      }
    });
  return (
    <View style={styles.frame}>
      <PrimaryText type="label" style={styles.label}>
        {label}
      </PrimaryText>
      <View>
        <TextInput
          accessibilityLabel={label}
          placeholder={translate('app_screens:AddressForm.autofill.placeholder')}
          value={text}
          onChangeText={setText}
          autoFocus
          autoCorrect={false}
          autoComplete="off"
          returnKeyType="search"
          containerStyle={styles.input}
          style={styles.field}
        />
        <View style={styles.icon}>
          <BitmapIcon icon="google_places" tint={false} iconStyle={styles.pin} />
        </View>
      </View>
      <View accessibilityLiveRegion="polite">
        {message && <PrimaryText style={styles.message}>{message}</PrimaryText>}
        {isChosen && (
          <View style={styles.message}>
            <LoadingIndicator />
          </View>
        )}
        {places.map(({ id, description }) => (
          <Pressable key={id} accessibilityRole="button" onPress={() => choose(id)} style={styles.place}>
            <PrimaryText>{description}</PrimaryText>
          </Pressable>
        ))}
      </View>
    </View>
  );
}

/**
 * The pin lies over the input, from 8 to 28, and the text starts at 36, which leaves 8 between
 * them. It lets touches through, so that a tap on it still reaches the input.
 */
const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    frame: { width: '100%', maxWidth: 500, alignSelf: 'center', marginBottom: 7 },
    label: { marginBottom: 14 },
    input: { marginVertical: 0 },
    field: { paddingLeft: 36 },
    icon: {
      position: 'absolute',
      left: 8,
      top: 0,
      bottom: 0,
      justifyContent: 'center',
      pointerEvents: 'none',
    },
    pin: { width: 20, height: 20 },
    message: { paddingVertical: 12 },
    place: {
      minHeight: 44,
      justifyContent: 'center',
      paddingVertical: 8,
      borderBottomWidth: 1,
      borderColor: table['colors-border-1'],
    },
  });
