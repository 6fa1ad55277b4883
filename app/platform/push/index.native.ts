/*
 * Ties the app's push interface to the notifications package. `dataOf` reduces received
 * notifications and taps to the data that was sent. On iOS a tap is reported only through
 * `onRemoteNotification`, marked with `userInteraction`; elsewhere `onOpenedFromBackground`
 * reports it as well, with its values turned into text.
 */
import * as Notifications from 'expo-notifications';
import { platformName } from '../device';
import type { Push, PushAuthorisation } from './types';

const { AUTHORIZED, EPHEMERAL, PROVISIONAL } = Notifications.IosAuthorizationStatus;

type Data = Record<string, unknown>;

/** On iPhones the content holds but a part of what was sent. "aps" is the message that the system has shown. */
function dataOf({ request: { trigger, content } }: Notifications.Notification): Data {
  // The trigger can be null or of a kind without a payload; then the data of the content is used,
  // or an empty object.
  const payload = trigger && 'payload' in trigger ? trigger.payload : undefined;
  const { aps: _aps, ...data } = payload ?? content.data ?? {};
  return data;
}

const asTexts = (data: Data) =>
  Object.fromEntries(Object.entries(data).map(([key, value]) => [key, String(value)]));

const onTap = (listener: (data: Data) => void) => {
  const subscription = Notifications.addNotificationResponseReceivedListener(({ notification }) =>
    listener(dataOf(notification)),
  );
  return () => subscription.remove();
};

async function authorisation(): Promise<PushAuthorisation> {
  const { granted, canAskAgain, ios } = await Notifications.getPermissionsAsync();
  // This comes first, so that a provisional permission is not reported as a full one, whatever
  // `granted` says.
  if (ios?.status === PROVISIONAL) return 'provisional';
  if (granted || ios?.status === AUTHORIZED || ios?.status === EPHEMERAL) return 'authorised';
  // A refusal counts as 'denied' only when the system will not ask again.
  return canAskAgain ? 'notDetermined' : 'denied';
}

export const push: Push = {
  authorisation,
  token: async () => String((await Notifications.getDevicePushTokenAsync()).data),
  // iOS reports a tap as a remote notification, and one report of it is enough.
  onOpenedFromBackground: (listener) =>
    platformName() === 'ios' ? () => {} : onTap((data) => listener({ data: asTexts(data) })),
  onRemoteNotification: (listener) => {
    const finishNoData = () => {};
    const received = Notifications.addNotificationReceivedListener((notification) =>
      listener({ data: dataOf(notification), finishNoData }),
    );
    // The mark stands last, so that a field of the same name in the data cannot replace it.
    const stopTaps = onTap((data) => listener({ data: { ...data, userInteraction: 1 }, finishNoData }));
    return () => {
      received.remove();
      stopTaps();
    };
  },
  clearBadge: () => {
    Notifications.setBadgeCountAsync(0).catch(() => {});
  },
};
