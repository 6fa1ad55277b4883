export { cloudPhotos } from './client';
