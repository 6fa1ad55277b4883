export { cloudFiles } from './client';
