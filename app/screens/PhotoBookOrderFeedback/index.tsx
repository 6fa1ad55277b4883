import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { FormPage } from '@/components/FormPage';
import { StarRating } from '@/components/StarRating';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { TextInput } from '@/components/TextInput/TextInput';
import { useTable } from '@/components/theme/ThemeProvider';
import { trackEvent } from '@/core/analytics/tracker';
import { translate } from '@/core/texts/translate';
import type { ScreenProps } from '@/navigation/routes/params';

const texts = 'app_photobooks:PhotoBookOrderFeedback';

/** Asks a member what was wrong with ordering a book. */
export function PhotoBookOrderFeedback({ route, navigation }: ScreenProps<'photoBook-orderFeedback'>) {
  const { rating, orderId } = route.params;
  const table = useTable();
  const [comment, setComment] = useState('');
  const send = () => {
    trackEvent('photo_book_review', { rating, orderId, comment });
    navigation.goBack();
  };
  return (
    <FormPage backgroundColor={table['background-soft']}>
      <StarRating initialRating={rating} style={styles.stars} />
      <PrimaryText role="heading" type="bold-title" fill={table['colors-green']}>
        {translate(`${texts}.title`)}
      </PrimaryText>
      <TextInput
        multiline
        label={translate(`${texts}.subtitle`)}
        placeholder={translate(`${texts}.feedback.placeholder`)}
        autoCapitalize="sentences"
        value={comment}
        onChangeText={setComment}
        style={styles.comment}
      />
      <ButtonPrimary onPress={send}>{translate(`${texts}.continue.button`)}</ButtonPrimary>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  stars: { marginTop: 20, marginBottom: 16 },
  comment: { height: 160, textAlignVertical: 'top' },
});
