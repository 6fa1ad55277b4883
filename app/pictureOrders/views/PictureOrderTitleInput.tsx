import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { OutlineIcon } from '@/components/Icons/OutlineIcon';
import { PressableHaptic } from '@/components/PressableHaptic';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { TextInput } from '@/components/TextInput/TextInput';
import { getColor } from '@/components/theme/colors';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { selectPictureOrder } from '../pictureorders/slice';

const LONGEST = 20;

const text = (path: string) => translate(`app_common:PictureOrder.UpdateTitle.modal.${path}`);

interface PictureOrderTitleInputProps {
  pictureOrderId?: string;
  closeHandler: () => void;
  submitHandler: (title: string) => void;
}

/** A card on which the member gives an order a name of its own. */
export function PictureOrderTitleInput({
  pictureOrderId = '',
  closeHandler,
  submitHandler,
}: PictureOrderTitleInputProps) {
  const name = useAppSelector((state) => selectPictureOrder(state, pictureOrderId)?.metadata?.name);
  const [title, setTitle] = useState(name ?? '');
  const submit = () => submitHandler(title);
  return (
    <View style={styles.card}>
      <PressableHaptic
        accessibilityLabel={translate('shop:ProductDetailPage.close.button')}
        onPress={closeHandler}
        style={styles.close}
      >
        <OutlineIcon name="close-outline" />
      </PressableHaptic>
      <PrimaryText
        type="title"
        accessibilityRole="header"
        fill={getColor('DARK_GRAY')}
        style={styles.capitals}
      >
        {text('title')}
      </PrimaryText>
      <TextInput
        autoFocus
        accessibilityLabel={text('title')}
        placeholder={text('input.placeholder')}
        value={title}
        onChangeText={(next) => next.length <= LONGEST && setTitle(next)}
        onSubmitEditing={submit}
        style={styles.centred}
      />
      <PrimaryText type="label" fill={getColor('BODY_TEXT')}>
        {translate('app_stories:NewStoryModal.characterCount.label', { count: LONGEST - title.length })}
      </PrimaryText>
      <ButtonPrimary type="small" onPress={submit}>
        {text('save')}
      </ButtonPrimary>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 12, padding: 24, borderRadius: 12, backgroundColor: 'white' },
  close: {
    position: 'absolute',
    top: 4,
    right: 4,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  capitals: { textTransform: 'uppercase' },
  centred: { textAlign: 'center' },
});
