export { ClearOfKeyboard } from './ClearOfKeyboard';
