import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { Pressable } from '@/components/Pressable';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { device } from '@/platform/device';
import { showAppConfig, showDeviceInfo } from './diagnostics';

const TAPS_TO_OPEN = 5;

/** Which version this is. Who taps it often enough learns more. */
export function VersionLabel() {
  const taps = useRef(0);
  const countTap = () => {
    taps.current += 1;
    if (taps.current >= TAPS_TO_OPEN) showAppConfig();
  };
  return (
    <Pressable onPress={countTap} onLongPress={showDeviceInfo} style={styles.area}>
      <PrimaryText type="label" fill={useTable()['themed-text-soft']}>
        v{device.version}.{device.buildNumber}
      </PrimaryText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  area: { minHeight: 44, alignSelf: 'center', justifyContent: 'center', paddingHorizontal: 24 },
});
