/*
 * Lets members edit their data and holds them on the screen while unsaved edits are sent. The
 * fields show the stored profile with the edits laid over it, and only the edits go to
 * saveProfile. When the screen is about to be removed with edits pending, the removal is stopped,
 * its action is kept in leaving, and the save either takes it up again or asks whether to stay.
 * The save button uses the same path with no action kept.
 */
import type { EventArg, NavigationAction } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { userProfileSelector } from '@/account/user/slice';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { FormPage } from '@/components/FormPage';
import { MenuRow } from '@/components/Menu/MenuRow';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { trackEvent } from '@/core/analytics/tracker';
import { failureText } from '@/core/backend/ServiceError';
import { showGeneralError } from '@/core/generalError';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { useSingleRun } from '@/core/useSingleRun';
import { go } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/routes/params';
import { Abandoned } from '@/platform/cloud/Abandoned';
import { dialogs } from '@/platform/dialogs';
import { ProfileFields } from './ProfileFields';
import { type ProfileEdits, saveProfile } from './saveProfile';

/** The member's own data. Leaving the screen saves it first. */
export function Profile({ navigation }: ScreenProps<'UserProfile'>) {
  const dispatch = useAppDispatch();
  const profile = useAppSelector(userProfileSelector);
  // Only what was typed: the record may still be loading, and old values must not be sent over new ones.
  const [edits, setEdits] = useState<ProfileEdits>({});
  // Holds the text of whatever error the save throws, apart from an abandoned one.
  const [emailError, setEmailError] = useState('');
  const [isSaving, run] = useSingleRun();
  /** Where the member was going when there was something to save. */
  const leaving = useRef<NavigationAction>(undefined);

  // Does nothing when no action is kept, so a save by button stays on the screen. React Navigation
  // does not ask a screen twice about the same action, so sending the kept one again gets through.
  const leave = () => leaving.current && navigation.dispatch(leaving.current);
  const tellFailure = () => {
    if (!leaving.current) return showGeneralError();
    dialogs.alert(
      translate('app_screens:Profile.notSaved.title'),
      translate('app_screens:Profile.notSaved.text'),
      [
        {
          text: translate('app_screens:Profile.notSaved.stay'),
          style: 'cancel',
          onPress: () => {
            // Forgets the destination; otherwise the next successful save by button would still
            // leave.
            leaving.current = undefined;
          },
        },
        { text: translate('app_screens:Profile.notSaved.leave'), style: 'destructive', onPress: leave },
      ],
    );
  };
  const save = () =>
    run(async () => {
      setEmailError('');
      try {
        // A failure arrives in two ways: false when the profile was not updated, and an exception
        // when the e-mail address was refused. Only the second has a text to put at the field.
        if (!(await dispatch(saveProfile(edits)))) {
          tellFailure();
          return;
        }
      } catch (error) {
        // Ends quietly: the edits stay and no message appears.
        if (error instanceof Abandoned) return;
        setEmailError(failureText(error));
        // Someone who stays sees the error at the field; someone who is leaving must also be asked
        // what to do.
        if (leaving.current) tellFailure();
        return;
      }
      // Cleared only after success, so a failed save keeps what was typed. From here on the fields
      // show the stored record again.
      setEdits({});
      dialogs.alert(
        translate('app_screens:Profile.updateProfile.success.title'),
        translate('app_screens:Profile.updateProfile.success.description'),
      );
      leave();
    });
  // An effect event sees the edits of the latest render, so the listener need not be added again
  // at each keystroke.
  const onLeave = useEffectEvent((event: EventArg<'beforeRemove', true, { action: NavigationAction }>) => {
    // Counts the fields that were touched, even one typed back to its stored value; saveProfile
    // then finds nothing to send and succeeds.
    if (Object.keys(edits).length > 0) {
      event.preventDefault();
      leaving.current = event.data.action;
    }
    save();
  });
  // addListener returns the function that removes the listener, which the effect passes on as its
  // cleanup.
  useEffect(() => navigation.addListener('beforeRemove', (event) => onLeave(event)), [navigation]);

  const changePassword = () => {
    trackEvent('navigate_to_edit', { screen: 'profile', to: 'editPassword' });
    // Not awaited: the password screen opens at once, whatever comes of the save.
    save();
    go('EditPassword', { title: translate('app_screens:EditPassword_title') });
  };
  return (
    <FormPage>
      <ProfileFields
        values={{ ...profile, ...edits }}
        emailError={emailError}
        isLocked={isSaving}
        onChange={(change) => setEdits((current) => ({ ...current, ...change }))}
        onSubmit={save}
      />
      <ButtonPrimary isLoading={isSaving} onPress={save} style={styles.save}>
        {translate('app_common:save')}
      </ButtonPrimary>

      <PrimaryText type="body-bold" accessibilityRole="header" style={styles.more}>
        {translate('app_menu:ProfileInformation.lookingForSomethingElse.label')}
      </PrimaryText>
      <View style={styles.rows}>
        <MenuRow
          icon="address_book"
          label={translate('app_menu:Menu.addressBook.label')}
          onPress={() => go('ProfileAddresses')}
        />
        <MenuRow
          icon="security"
          label={translate('app_menu:Menu.resetPassword.label')}
          onPress={changePassword}
        />
      </View>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  save: { marginTop: 16 },
  more: { marginTop: 40, marginBottom: 8 },
  // The rows bring their own room at the sides.
  rows: { marginHorizontal: -16 },
});
