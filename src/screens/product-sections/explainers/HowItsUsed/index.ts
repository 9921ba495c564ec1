export { HowItsUsed as default } from './HowItsUsed';
