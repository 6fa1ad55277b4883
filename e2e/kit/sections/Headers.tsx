import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import {
  setDisplayRenamePictureOrderDialog,
  shouldDisplayRenamePictureOrderModalSelector,
} from '@/components/userInterface/slice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { NavigationMenuButton, NavigationNextButton } from '@/navigation/headers/HeaderButtons';
import { NavigationMonthTitle } from '@/navigation/headers/HeaderTitles';
import { ThemedNavigationMomentEditSave } from '@/navigation/headers/NavigationEditMomentHeader';
import { NavigationPictureOrderActions } from '@/navigation/headers/NavigationPictureOrderActions';
import { PictureOrderTitleInput } from '@/pictureOrders/views/PictureOrderTitleInput';
import { Section } from '../Section';

/** Parts of headers that no screen shows yet. */
export function Headers() {
  const dispatch = useAppDispatch();
  const isNaming = useAppSelector(shouldDisplayRenamePictureOrderModalSelector);
  const [last, setLast] = useState('Nothing');
  const close = () => dispatch(setDisplayRenamePictureOrderDialog(false));
  const rename = (title: string) => {
    setLast(title);
    close();
  };
  return (
    <Section title="Headers">
      <View style={[styles.bar, { borderColor: useTable()['colors-border'] }]}>
        <NavigationMenuButton onPress={() => setLast('Menu')} />
        <NavigationMonthTitle title="2026-05-04" />
        <ThemedNavigationMomentEditSave savePictureOrderPicture={() => setLast('Save')} />
        <NavigationNextButton onPress={() => setLast('Next')} />
        <NavigationPictureOrderActions />
      </View>
      <PrimaryText>{`Last: ${last}`}</PrimaryText>
      {isNaming && <PictureOrderTitleInput closeHandler={close} submitHandler={rename} />}
    </Section>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', borderBottomWidth: 1 },
});
