export { handleSound, SoundTypes } from './sounds';
