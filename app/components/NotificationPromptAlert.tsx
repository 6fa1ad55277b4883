/*
 * Puts a question of the app's own before the system's request for push messages. When it is
 * mounted it reads the current status: 'denied' brings up the modal, and any other status goes
 * straight to `allowHandler` with nothing shown. Allowing sends the request to the system, starts
 * on the push token and reports the new status, while skipping calls `dismissHandler` and leaves
 * the system unasked.
 */
import { useEffect, useState } from 'react';
import { Modal, type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { Pressable } from '@/components/Pressable';
import { getFirebaseToken } from '@/core/device/pushToken';
import { translate } from '@/core/texts/translate';
import { useSingleRun } from '@/core/useSingleRun';
import { permissions } from '@/platform/permissions';
import type { PermissionStatus } from '@/platform/permissions/types';
import { PrimaryText } from './Text/PrimaryText';
import { ink } from './theme/colors';
import { useTable } from './theme/ThemeProvider';
import { useModality } from './useModality';

interface NotificationPromptAlertProps {
  /** The question. */
  text?: string;
  /** Laid over the overlay's own style. */
  positionStyle?: StyleProp<ViewStyle>;
  /** Gets the permission's status: at once when there is nothing to ask, otherwise after the system's answer. */
  allowHandler?: (status: PermissionStatus) => void;
  /**
   * Called for a skip and for a request to close the modal, such as Android's back button.
   */
  dismissHandler?: () => void;
}

/**
 * Turns a failed permission call into a status, so that the caller hears of it through
 * `allowHandler` and is not left waiting.
 */
const unavailable = (): PermissionStatus => 'unavailable';

/**
 * Asks whether the member wants push messages before the system does, whose question comes only once. The caller
 * takes it away in its handlers.
 */
export function NotificationPromptAlert({
  text = '',
  positionStyle,
  allowHandler,
  dismissHandler,
}: NotificationPromptAlertProps) {
  // False until the check is back, so the question does not flash up for members who have settled
  // it before.
  const [canAsk, setCanAsk] = useState(false);
  const [, run] = useSingleRun();

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when it is first shown
  useEffect(() => {
    // The `catch` stands before the `then`, so a check that fails is handled as 'unavailable': the
    // handler is called and no question appears.
    permissions
      .checkNotifications()
      .catch(unavailable)
      .then((status) => {
        if (status === 'denied') setCanAsk(true);
        else allowHandler?.(status);
      });
  }, []);

  const allow = () =>
    run(async () => {
      const status = await permissions.requestNotifications(['alert', 'sound']).catch(unavailable);
      // Called whatever the answer was, and not awaited, so the handler below does not wait for a
      // token.
      getFirebaseToken();
      allowHandler?.(status);
    });

  // Has to stay below the hooks, which React needs to run in the same order on each render.
  if (!canAsk) return null;
  return (
    <Modal aria-label={text} transparent onRequestClose={dismissHandler}>
      <Question text={text} positionStyle={positionStyle} onAllow={allow} onSkip={() => dismissHandler?.()} />
    </Modal>
  );
}

interface QuestionProps extends Pick<NotificationPromptAlertProps, 'text' | 'positionStyle'> {
  onAllow: () => void;
  onSkip: () => void;
}

/**
 * A component of its own so that `useModality`, which is given a fixed `true`, runs only while the
 * question is on the screen. In the prompt itself it would already run during the check.
 */
function Question({ text, positionStyle, onAllow, onSkip }: QuestionProps) {
  // Narrows the card on small windows: 360 leaves it 260, while from 400 on it has its full 300.
  const { width } = useWindowDimensions();
  const table = useTable();
  const view = useModality(true, onSkip);
  // `positionStyle` can move the card, which is centred in what the padding leaves: a bottom
  // padding of 150 lifts it by 75.
  return (
    <View ref={view} role="alertdialog" aria-modal aria-label={text} style={[styles.overlay, positionStyle]}>
      <View style={[styles.card, { maxWidth: width - 100 }]}>
        <PrimaryText type="header-2" style={[styles.text, styles.question]}>
          {text}
        </PrimaryText>
        <View style={[styles.separator, { backgroundColor: table['text-color-price-old'] }]} />
        <View style={styles.buttons}>
          <Pressable accessibilityRole="button" onPress={onSkip} style={styles.button}>
            <PrimaryText style={styles.text}>
              {translate('app_onboarding_v2:notification_modal.prompt.skip')}
            </PrimaryText>
          </Pressable>
          <Pressable accessibilityRole="button" onPress={onAllow} style={styles.button}>
            <PrimaryText type="body-bold" style={[styles.text, styles.allow]}>
              {translate('app_onboarding_v2:notification_modal.prompt.allow')}
            </PrimaryText>
          </Pressable>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(1,1,1,0.3)',
  },
  // White in both appearances.
  card: { width: 300, borderRadius: 10, backgroundColor: 'white' },
  text: { color: ink, textAlign: 'center' },
  question: { padding: 16 },
  separator: { width: '100%', height: 0.5 },
  buttons: { flexDirection: 'row' },
  button: { flex: 1, minHeight: 44, justifyContent: 'center', padding: 8 },
  allow: { color: '#80B8F5' },
});
