export { realtimeDb } from './client';
