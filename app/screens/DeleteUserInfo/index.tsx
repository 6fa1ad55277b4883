import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { deleteUserAccount } from '@/account/session/deleteUserAccount';
import { FormPage } from '@/components/FormPage';
import { WarningTriangleIcon } from '@/components/Icons/WarningTriangleIcon';
import { LoadingIndicator } from '@/components/indicators/LoadingIndicator';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { TextInput } from '@/components/TextInput/TextInput';
import { TextLink } from '@/components/TextLink';
import { useTable } from '@/components/theme/ThemeProvider';
import { trackScreenChange } from '@/core/analytics/tracker';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { tellFailure } from '@/core/tellFailure';
import { translate } from '@/core/texts/translate';
import { useSingleRun } from '@/core/useSingleRun';
import { dialogs } from '@/platform/dialogs';
import { getActualSubscriptionStatus } from '@/subscriptions/subscription/operations';
import { actualSubscriptionStatusSelector } from '@/subscriptions/subscription/slice';
import { PauseOffer } from './PauseOffer';
import { RemovedData } from './RemovedData';

/** Deletes the account of a member who types a word and confirms it. */
export function DeleteUserInfo() {
  const table = useTable();
  const dispatch = useAppDispatch();
  const status = useAppSelector(actualSubscriptionStatusSelector);
  const [typed, setTyped] = useState('');
  const [isDeleting, run] = useSingleRun();
  const word = translate('app_screens:DeleteUserInfo.delete.value').toUpperCase();
  const isConfirmed = typed === word;

  useEffect(() => {
    trackScreenChange('DataRemovalRequest');
    dispatch(getActualSubscriptionStatus());
  }, [dispatch]);

  // Once the account is gone, so is this screen.
  const remove = () =>
    run(async () => {
      const deletion = await dispatch(deleteUserAccount());
      if (!deletion.success) tellFailure(deletion.error);
    });
  const askToConfirm = () =>
    dialogs.alert(
      translate('app_screens:DeleteUserInfo_alertTitle'),
      translate('app_screens:DeleteUserInfo_alertMessage'),
      [
        { text: translate('app_screens:DeleteUserInfo_cancel'), style: 'cancel' },
        { text: translate('app_screens:DeleteUserInfo_delete'), style: 'destructive', onPress: remove },
      ],
    );
  return (
    <FormPage news={isConfirmed}>
      <View style={styles.content}>
        <View style={styles.header}>
          <WarningTriangleIcon />
          <PrimaryText type="header-3" accessibilityRole="header" fill={table['colors-green']}>
            {translate('app_menu:DataRemovalScreen.title')}
          </PrimaryText>
        </View>
        <PrimaryText>
          {translate('app_screens:DeleteUserInfo_data_removal_body_1', { value: word })}
        </PrimaryText>
        <RemovedData />
        {status !== 'churned' && <PauseOffer />}
        <TextInput
          label={translate('app_screens:DeleteUserInfo_textTypeDelete', { value: word })}
          labelStyle={styles.bold}
          placeholder={word}
          value={typed}
          onChangeText={setTyped}
          editable={!isDeleting}
          autoCapitalize="characters"
          autoCorrect={false}
          autoComplete="off"
          submitBehavior="submit"
          onSubmitEditing={isConfirmed ? askToConfirm : undefined}
        />
        {isDeleting && <LoadingIndicator />}
        {isConfirmed && !isDeleting && (
          <TextLink color={table['text-error']} onPress={askToConfirm}>
            {translate('app_screens:DeleteUserInfo_textDeleteMembership')}
          </TextLink>
        )}
      </View>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  bold: { fontWeight: 'bold' },
});
