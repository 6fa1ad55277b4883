export { remoteConfig } from './client';
