import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MenuPage } from '@/components/Menu/MenuPage';
import { MenuRow } from '@/components/Menu/MenuRow';
import { MenuSection } from '@/components/Menu/MenuSection';
import { MenuSwitch } from '@/components/Menu/MenuSwitch';
import { TextInput } from '@/components/TextInput/TextInput';
import { getDebugModeValue, toggleDebugMode } from '@/core/analytics/debugMode';
import { trackEvent } from '@/core/analytics/tracker';
import {
  selectDebugMode,
  selectDebugTranslationKeys,
  setDebugMode,
  setDebugTranslationKeys,
} from '@/core/app/slice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { go } from '@/navigation/go';
import { buildConfig } from '@/platform/buildConfig';
import { platformName } from '@/platform/device';
import { nativeSettings } from '@/platform/nativeSettings';
import { selectUploadFailureChanceAppSettings, setUploadFailureChance } from '@/support/appSettings/slice';
import { leadingNumber } from '@/support/leadingNumber';

function UploadFailureChance() {
  const dispatch = useAppDispatch();
  const chance = useAppSelector(selectUploadFailureChanceAppSettings);
  const change = (text: string) => {
    const typed = leadingNumber(text || '0');
    if (typed !== undefined) dispatch(setUploadFailureChance(typed));
  };
  return (
    <TextInput
      label="Photo Upload Failure Chance"
      keyboardType="decimal-pad"
      returnKeyType="done"
      value={String(chance)}
      onChangeText={change}
    />
  );
}

/** Shows every tracked event on the screen. */
function DebugAnalytics() {
  const [isOn, setOn] = useState(false);
  useEffect(() => {
    getDebugModeValue().then(setOn);
  }, []);
  const change = async (next: boolean) => {
    await toggleDebugMode(next);
    setOn(await getDebugModeValue());
  };
  return <MenuSwitch label="debug analytics" value={isOn} onChange={change} />;
}

function DebugMode() {
  const dispatch = useAppDispatch();
  const [isOn, setOn] = useState(useAppSelector(selectDebugMode));
  useEffect(() => {
    dispatch(setDebugMode(isOn));
  }, [isOn, dispatch]);
  return <MenuSwitch label="debug mode" value={isOn} onChange={setOn} />;
}

function DebugTranslations() {
  const dispatch = useAppDispatch();
  const isOn = useAppSelector(selectDebugTranslationKeys);
  return (
    <MenuSwitch
      label="debug translations"
      value={isOn}
      onChange={() => dispatch(setDebugTranslationKeys(!isOn))}
    />
  );
}

const DEBUG_NOTIFICATIONS = 'DEBUG_NOTIFICATIONS';

function DebugNotifications() {
  const [isOn, setOn] = useState(() => nativeSettings.get(DEBUG_NOTIFICATIONS) === 1);
  const change = (next: boolean) => {
    nativeSettings.set(DEBUG_NOTIFICATIONS, Number(next));
    setOn(next);
  };
  return <MenuSwitch label="debug Background Notifications" value={isOn} onChange={change} />;
}

/** For who builds and tests the app. */
export const Settings = () => (
  <MenuPage>
    {buildConfig.get('FOTELLA_VARIANT') === 'debug' && (
      <MenuSection>
        <View style={styles.field}>
          <UploadFailureChance />
        </View>
        <DebugAnalytics />
        <MenuRow trailing="none" label="Test Event" onPress={() => trackEvent('test_event')} />
        <DebugMode />
        <DebugTranslations />
        {platformName() === 'ios' && <DebugNotifications />}
        <MenuRow label="Photo Book Settings" onPress={() => go('PhotoBookSettings')} />
      </MenuSection>
    )}
  </MenuPage>
);

const styles = StyleSheet.create({ field: { paddingHorizontal: 16, paddingVertical: 8 } });
