/*
 * Sets the recorded share in a test backend, loads the recording module afresh for each case, and
 * reads the calls from the event log.
 */
import { startBackend, type TestBackend } from '@/../backend/testing';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.stop());

const record = (share: number) =>
  backend.write('tables/remoteConfig/uxcam_record_user_session_percentage', share);

/** Recording is decided once a run. */
function newRun() {
  // Forgets the module's `started` flag. Both modules are required afterwards, so that the log
  // read here is the one the fresh recorder writes to.
  jest.resetModules();
  const { startSessionRecording, recordUser } =
    require('./sessionRecording') as typeof import('./sessionRecording');
  const { eventLog } =
    require('@/platform/watchers/eventLog') as typeof import('@/platform/watchers/eventLog');
  const calls = () => eventLog.entries().map(({ call, data }) => (call === 'setUserProperty' ? data : call));
  return { startSessionRecording, recordUser, calls };
}

test('calls that overlap start one recording, which a later wish leaves as it is', async () => {
  await record(1);
  const { startSessionRecording, recordUser, calls } = newRun();
  // Both calls pass the first check while the share is being fetched; the check after it stops the
  // second.
  await Promise.all([startSessionRecording(), startSessionRecording()]);
  await recordUser(true);
  expect(calls()).toEqual(['optIntoSchematic', 'start', { record_type: 'random' }]);
});

test('without a share only members who were chosen are recorded', async () => {
  await record(0);
  const { startSessionRecording, recordUser, calls } = newRun();
  // Math.random() is never below 0, so a share of 0 picks nobody, while 1 picks every session.
  await startSessionRecording();
  await recordUser(false);
  expect(calls()).toEqual([]);
  await recordUser(true);
  expect(calls()).toEqual(['optIntoSchematic', 'start', { record_type: 'selected' }]);
});
