/*
 * Compares the installed version with the latest one from the app settings and draws a card with a
 * button to the store page when the latter is newer. Otherwise it draws nothing, so a screen can
 * place it without a check of its own. The store's value decides alone: when it changes, the
 * component draws again and the card comes or goes.
 */
import { Image, StyleSheet, View } from 'react-native';
import appIcon from '@/assets/icon.png';
import { BitmapIcon } from '@/components/Icons/BitmapIcon';
import { PressableHaptic } from '@/components/PressableHaptic';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { device } from '@/platform/device';
import { selectLatestVersionAppSettings } from '@/support/appSettings/slice';
import { openStorePage } from '@/support/appSettings/storePage';
import { isOutdated } from './isOutdated';

/** Offers the newer version of the app, when there is one. */
export function UpdateAppView({ showUpdateLabel = false }: { showUpdateLabel?: boolean }) {
  // The hooks stand above the early return because React needs them called in the same order at
  // every draw.
  const styles = useThemedStyles(createStyles);
  const { version } = device;
  const latest = useAppSelector(selectLatestVersionAppSettings);
  // The type check covers a setting that holds no text, and lets `isOutdated` split it. With
  // 4.12.9 installed and 4.13.0 as latest, the first pieces are equal and 13 - 12 = 1 is positive,
  // so the card appears; with two equal versions nothing does.
  if (typeof latest !== 'string' || !isOutdated(version, latest)) return null;
  return (
    <View style={styles.view}>
      {showUpdateLabel && (
        <View style={styles.warning}>
          <BitmapIcon icon="alert" iconStyle={styles.sign} />
          <PrimaryText style={styles.words}>
            {translate('app_screens:CustomerService.UpdateYourApp.label')}
          </PrimaryText>
        </View>
      )}
      <View style={styles.card}>
        <Image source={appIcon} style={styles.app} />
        <View style={styles.words}>
          <PrimaryText type="body-bold">
            {translate('app_components:UpdateAppView.AppName.label')}
          </PrimaryText>
          <PrimaryText type="detail-text" style={styles.installed}>
            {translate('app_components:UpdateAppView.currentVersion.label', { version })}
          </PrimaryText>
          <PrimaryText type="detail-text">
            {translate('app_components:UpdateAppView.latestVersion.label', { version: latest })}
          </PrimaryText>
        </View>
        <PressableHaptic onPress={openStorePage} style={styles.button}>
          <PrimaryText type="body-bold" style={styles.buttonLabel}>
            {translate('app_components:UpdateAppView.UpdateApp.button')}
          </PrimaryText>
        </PressableHaptic>
      </View>
    </View>
  );
}

/**
 * Built from the theme's table, so the colours follow the theme. `words` serves both the warning
 * and the card: its `flex: 1` takes the width that the icon and the button leave over, so long
 * translations wrap instead of pushing the button out.
 */
const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    view: { gap: 12 },
    warning: { flexDirection: 'row', alignItems: 'center', gap: 8 },
    sign: { width: 24, height: 24, tintColor: table['warning-label-red'] },
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      padding: 16,
      borderWidth: 1,
      borderRadius: 12,
      borderColor: table['colors-border-1'],
      backgroundColor: table['background-photoset'],
    },
    app: { width: 70, height: 70, borderRadius: 16 },
    words: { flex: 1, gap: 2 },
    installed: { color: table['text-error'] },
    button: {
      minHeight: 44,
      justifyContent: 'center',
      paddingHorizontal: 16,
      borderWidth: 1.5,
      borderRadius: 22,
      borderColor: table['colors-green'],
    },
    buttonLabel: { color: table['colors-green'], textTransform: 'uppercase' },
  });
