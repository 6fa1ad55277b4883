export { keyboard } from './reactNative';
