export { handleSound, sound } from './sounds';
