export { locales } from './expoLocales';
