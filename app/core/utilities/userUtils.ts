export { isUserAnonymous } from '@/account/user/slice';
export { recordUser, setRecordUserFlag } from '../analytics/sessionRecording';
