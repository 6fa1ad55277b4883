export { random } from './expoRandom';
