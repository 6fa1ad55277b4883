export { documentDb } from './client';
