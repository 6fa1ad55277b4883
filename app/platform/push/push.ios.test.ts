/*
 * Checks that a tapped push on an iPhone reaches `onRemoteNotification` with the fields of the
 * trigger's payload, without `aps` and with the mark of a tap.
 */
import { expo } from '../../../scripts/jest/phone/phone';
import type { RemoteNotification } from './types';

test('an opened push tells what was sent beside its message', () => {
  const { push } = require('./index') as typeof import('./index.native');
  const opened: RemoteNotification['data'][] = [];
  push.onRemoteNotification(({ data }) => opened.push(data));
  const payload = { aps: { alert: 'Your photos are here' }, 'CIO-Delivery-ID': 'd1' };
  // As the package hands it over: of what was sent, the content has only "body".
  const request = { identifier: '1', content: { data: null }, trigger: { type: 'push', payload } };
  // Sent as the native module would send it, so the package's own listener code runs too.
  const emitter = expo.modules.ExpoNotificationsEmitter as InstanceType<typeof expo.NativeModule>;
  emitter.emit('onDidReceiveNotificationResponse', { notification: { request } });
  expect(opened).toEqual([{ 'CIO-Delivery-ID': 'd1', userInteraction: 1 }]);
});
