/*
 * Lays out a menu page of remedies: updating the app, signing out, writing to support and opening
 * the web app. Each remedy except the update is a `Remedy`, an explanation above a menu section
 * with one row. The page keeps no state of its own; the store decides whether signing out is
 * offered, and `UpdateAppView` decides for itself whether it appears.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { leave } from '@/account/session/leave';
import { isAnonymousSelector } from '@/account/user/slice';
import { MenuPage } from '@/components/Menu/MenuPage';
import { MenuRow } from '@/components/Menu/MenuRow';
import { MenuSection } from '@/components/Menu/MenuSection';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { openLink } from '@/core/device/openLink';
import { askSupport } from '@/core/device/supportEmail';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { getLinksfromLocize } from '@/core/texts/webLinks';
import { UpdateAppView } from './UpdateAppView';

/** What a member can do when the app misbehaves. */
export function AppSupport() {
  // Read from the store, so the row for signing out goes as soon as the user becomes anonymous.
  const isAnonymous = useAppSelector(isAnonymousSelector);
  // Taken from the theme here, since the styles below are made once at loading and know no theme.
  const red = useTable()['warning-label-red'];
  return (
    <MenuPage>
      <View style={styles.introduction}>
        <PrimaryText type="bold-title" role="heading">
          {translate('app_screens:CustomerService.SolveAppProblemsYourself.title')}
        </PrimaryText>
        <PrimaryText>{translate('app_screens:CustomerService.SolveAppProblemsYourself.body')}</PrimaryText>
      </View>
      <UpdateAppView showUpdateLabel />
      {/* Who has no account could not sign in again. */}
      {!isAnonymous && (
        <Remedy explanation={translate('app_screens:AppSupport.SignOut.body')}>
          <MenuRow
            icon="sign_out"
            color={red}
            label={translate('app_screens:AppSupport.SignOut.label')}
            onPress={leave}
          />
        </Remedy>
      )}
      <Remedy explanation={translate('app_screens:AppSupport.ContactUs.body')}>
        <MenuRow
          icon="compose"
          trailing="external_link"
          label={translate('app_screens:AppSupport.ContactUs.label')}
          onPress={askSupport}
        />
      </Remedy>
      <Remedy explanation={translate('app_screens:AppSupport.OpenWebApp.body')}>
        <MenuRow
          icon="fotella"
          trailing="external_link"
          label={translate('app_screens:AppSupport.OpenWebApp.label')}
          onPress={() => openLink(getLinksfromLocize().app)}
        />
      </Remedy>
    </MenuPage>
  );
}

/**
 * The explanation is passed as finished text, already translated by the caller, and the rows come
 * as children.
 */
const Remedy = ({ explanation, children }: { explanation: string; children: ReactNode }) => (
  <View style={styles.remedy}>
    <PrimaryText type="label" style={styles.explanation}>
      {explanation}
    </PrimaryText>
    <MenuSection>{children}</MenuSection>
  </View>
);

/**
 * The introduction and the explanations share an inset of 16, so their texts begin on one line
 * down the page.
 */
const styles = StyleSheet.create({
  introduction: { gap: 8, paddingHorizontal: 16 },
  remedy: { gap: 8 },
  explanation: { paddingHorizontal: 16 },
});
