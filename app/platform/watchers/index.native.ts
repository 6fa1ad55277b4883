export { analytics, attribution, crashLog, messaging, monitoring, recording } from './recorded';
