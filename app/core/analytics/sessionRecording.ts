import { getSessionUserId } from '@/account/user/slice';
import { getRemoteConfigNumber } from '@/core/remoteConfig';
import { buildConfig } from '@/platform/buildConfig';
import { realtimeDb } from '@/platform/realtimeDb';
import { recording } from '@/platform/watchers';

let started = false;

/** Records a share of the sessions, and every session of a member for whom it is forced. At most once a run. */
export async function startSessionRecording(forced = false): Promise<void> {
  const userAppKey = buildConfig.get('UXCAM_API_KEY');
  if (!userAppKey || started) return;
  const share = await getRemoteConfigNumber('uxcam_record_user_session_percentage');
  // Another call may have started it meanwhile.
  if (started || !(forced || Math.random() < share)) return;
  started = true;
  recording.optIntoSchematic();
  recording.start({ userAppKey, enableAutomaticScreenNameTagging: false });
  recording.setUserProperty('record_type', forced ? 'selected' : 'random');
}

/** Follows the member's own record. */
export const recordUser = async (flag: boolean) => {
  if (flag) await startSessionRecording(true);
};

export const setRecordUserFlag = async (recordUser: boolean) => {
  const uid = getSessionUserId();
  if (uid) await realtimeDb.merge(`/user/${uid}`, { recordUser });
};
