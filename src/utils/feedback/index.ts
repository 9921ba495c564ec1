export { handleSound, sound, SoundTypes } from './sounds';
