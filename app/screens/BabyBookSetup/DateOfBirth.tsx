/*
 * Lets the user pick a birth date, saves it with the child's name in the photo book and goes on to
 * the preparing screen. Pressing the field only opens the `DatePicker`; the picker's answer fills
 * `birthdate`, and `submit` reads it from there. The name and title come from the route and are
 * passed on unchanged.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import kangaroo from '@/assets/images/kdl-kangaroo-2.png';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { DatePicker } from '@/components/DatePicker';
import { Pressable } from '@/components/Pressable';
import { TextInput } from '@/components/TextInput/TextInput';
import { writeDate } from '@/core/dates/writeDate';
import { useAppDispatch } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { go } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/routes/params';
import { childOfBookChanged } from '@/photoBooks/babyBook';
import { SetupPage } from './SetupPage';

const text = (name: string, values?: object) => translate(`kdl_programme:ProvideDOB.${name}`, { ...values });

/** Asks when the child was born. Who does not say it goes on all the same. */
export function DateOfBirth({ route }: ScreenProps<'KdlProgrammeDOB'>) {
  const { photoBookId, name, title } = route.params;
  const dispatch = useAppDispatch();
  // Holds the date as written text, or an empty string while none is chosen; `submit` and the
  // spoken label both rely on that.
  const [birthdate, setBirthdate] = useState('');
  const [isChoosing, setChoosing] = useState(false);

  const submit = () => {
    // Without a date nothing is dispatched, so the name is not saved here either, yet the next
    // screen still gets it through the route.
    if (birthdate) dispatch(childOfBookChanged(photoBookId, { birthdate, childName: name }));
    go('KdlProgrammePreparing', { photoBookId, name, title, hideTitle: true });
  };
  // Used twice: shown on the field and spoken for the button. The field itself is hidden from
  // screen readers, so the button's label has to carry the date too; `filter(Boolean)` drops it
  // while it is empty.
  const label = text('dateField.label');
  return (
    <View style={styles.screen}>
      <SetupPage title={text('header.title', { name })} drawing={kangaroo}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={[label, birthdate].filter(Boolean).join(' ')}
          onPress={() => setChoosing(true)}
        >
          <View aria-hidden style={styles.field}>
            <TextInput
              editable={false}
              tabIndex={-1}
              label={label}
              placeholder={text('dateField.placeholder')}
              value={birthdate}
            />
          </View>
        </Pressable>
        <ButtonPrimary onPress={submit}>{text('next.button')}</ButtonPrimary>
      </SetupPage>
      <DatePicker
        display={isChoosing}
        onSelectDate={({ date }) => {
          // Closes the picker whether or not a date came with the answer.
          setChoosing(false);
          // An answer without a date leaves the earlier choice standing.
          if (date) setBirthdate(writeDate(date, 'DD-MM-YYYY'));
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  // The press is for the whole field.
  field: { pointerEvents: 'none' },
});
