export {
  analytics,
  attribution,
  crashLog,
  inAppMessages,
  messaging,
  monitoring,
  recording,
} from './recorded';
