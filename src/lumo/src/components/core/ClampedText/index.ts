export { ClampedText as default } from './ClampedText';
