export { placeSearch } from './client';
