export { AboveKeyboard } from './AboveKeyboard';
