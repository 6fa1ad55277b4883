import { useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomBarContainer } from '@/components/BottomBarContainer';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { type TextField, TextInput } from '@/components/TextInput/TextInput';
import { useTable } from '@/components/theme/ThemeProvider';
import { useKeyboardHeight } from '@/components/useKeyboardRoom';
import { tellFailure } from '@/core/tellFailure';
import { translate } from '@/core/texts/translate';
import { useSingleRun } from '@/core/useSingleRun';
import type { ScreenProps } from '@/navigation/routes/params';
import { useCheckoutContext } from '@/shop/checkout/CheckoutContext';
import { MemoryBoxLabelPreview } from '@/shop/views/MemoryBoxLabelPreview';

const text = (key: string) => translate(`app_screens:MemoryBox.LabelCapture.${key}`);

/** Writes the label of the memory box in the cart. */
export function MemoryBoxLabelCapture({ navigation, route }: ScreenProps<'MemoryBoxLabelCapture'>) {
  const { updateOrderMetadata, updateRemoteOrderWithUpdatedMetadata } = useCheckoutContext();
  const { title: boxTitle = '', subTitle: boxSubTitle = '', onSave } = route.params ?? {};
  const [title, setTitle] = useState(boxTitle);
  const [subtitle, setSubtitle] = useState(boxSubTitle);
  const subtitleField = useRef<TextField>(null);
  const [isSaving, run] = useSingleRun();
  // The page ends above the system's bar, which the keyboard covers too.
  const keyboardRoom = Math.max(0, useKeyboardHeight() - useSafeAreaInsets().bottom);
  const table = useTable();

  const save = () =>
    run(async () => {
      try {
        await updateOrderMetadata({ boxTitle: title, boxSubTitle: subtitle });
        await updateRemoteOrderWithUpdatedMetadata();
        onSave?.();
      } catch (error) {
        tellFailure(error);
        return;
      }
      if (navigation.isFocused()) navigation.goBack();
    });
  return (
    <OfflineBannerContainer style={{ backgroundColor: table['background-basic-color-3'] }}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <PrimaryText type="header-3" accessibilityRole="header" style={styles.heading}>
          {text('screen.title')}
        </PrimaryText>
        <TextInput
          label={text('title.label')}
          placeholder={text('title.placeholder')}
          value={title}
          onChangeText={setTitle}
          maxLength={22}
          autoCapitalize="words"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => subtitleField.current?.focus()}
        />
        <TextInput
          refInner={subtitleField}
          label={text('subtitle.label')}
          placeholder={text('subtitle.placeholder')}
          value={subtitle}
          onChangeText={setSubtitle}
          maxLength={15}
          autoCapitalize="words"
          returnKeyType="next"
          onSubmitEditing={save}
        />
        <PrimaryText type="body-bold" style={styles.preview}>
          {text('previewLabel.label')}
        </PrimaryText>
        <MemoryBoxLabelPreview title={title} subtitle={subtitle} />
      </ScrollView>
      <BottomBarContainer style={[styles.foot, { marginBottom: keyboardRoom }]}>
        <ButtonPrimary isLoading={isSaving} onPress={save}>
          {text('save.button')}
        </ButtonPrimary>
      </BottomBarContainer>
    </OfflineBannerContainer>
  );
}

const styles = StyleSheet.create({
  content: { width: '100%', maxWidth: 532, alignSelf: 'center', padding: 16, paddingBottom: 24 },
  heading: { marginVertical: 16, textAlign: 'center' },
  preview: { marginTop: 16, marginBottom: 12 },
  foot: { position: 'relative', marginTop: 0 },
});
