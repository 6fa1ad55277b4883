/*
 * Takes a child's name, writes it into a text element of the photo book and goes on to the
 * question for the date of birth. The typed text lives in local state until `submit`; only the
 * trimmed name reaches the store and the next screen.
 */
import { useState } from 'react';
import { FormField } from '@/account/forms/FormField';
import kangaroo from '@/assets/images/kdl-kangaroo-1.png';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { useAppDispatch } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { go } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/routes/params';
import { acceptedText, coverTextLimit } from '@/photoBooks/model/bookTexts';
import { photoBookElementChanged } from '@/photoBooks/photoBooks/slice';
import { keyboard } from '@/platform/keyboard';
import { SetupPage } from './SetupPage';

const text = (name: string) => translate(`kdl_programme:ProvideName.${name}`);

/**
 * Worked out once at loading; the field's `maxLength` and `acceptedText` must use the same limit.
 */
const LIMIT = coverTextLimit('kinderloom');

/** Asks for the name of the child, which comes on the cover. */
export function ChildName({ route }: ScreenProps<'KdlProgrammeName'>) {
  const { photoBookId } = route.params;
  const dispatch = useAppDispatch();
  const [typed, setTyped] = useState('');
  // Remembers that the last submit found no name. The message also needs the field to be blank
  // still, so it goes with the first letter typed.
  const [wasMissing, setWasMissing] = useState(false);

  // Runs for the button and for the keyboard's key alike. A name of spaces only, such as "   ",
  // trims to nothing and stops here, before the store or the navigation is touched.
  const submit = () => {
    const name = typed.trim();
    setWasMissing(!name);
    if (!name) return;
    keyboard.dismiss();
    const cover = { photoBookId, pageId: '', elementId: 'text-02' };
    dispatch(photoBookElementChanged({ ...cover, changes: { content: name } }));
    const title = translate('kdl_programme:StoryTitleWithName.label', { name });
    go('KdlProgrammeDOB', { photoBookId, name, title, progress: { start: 0.4, end: 0.8 } });
  };
  return (
    <SetupPage title={text('header.title')} drawing={kangaroo}>
      <FormField
        label={text('nameField.label')}
        placeholder={text('nameField.placeholder')}
        autoCapitalize="words"
        spellCheck={false}
        returnKeyType="next"
        submitBehavior="submit"
        maxLength={LIMIT}
        value={typed}
        error={wasMissing && !typed.trim() ? text('noName.error') : undefined}
        onChangeText={(next) => setTyped(acceptedText(next, typed, LIMIT))}
        onSubmitEditing={submit}
      />
      <ButtonPrimary onPress={submit}>{text('next.button').trim()}</ButtonPrimary>
    </SetupPage>
  );
}
