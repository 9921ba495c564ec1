export { playSound, SOUND_FILES } from './sound';
