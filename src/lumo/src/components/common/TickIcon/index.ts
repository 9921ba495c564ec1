export { type ITickIconProps, TickIcon } from './TickIcon';
