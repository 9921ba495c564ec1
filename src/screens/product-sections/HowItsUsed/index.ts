export { type IHowItsUsedProps, HowItsUsed as default } from './HowItsUsed';
