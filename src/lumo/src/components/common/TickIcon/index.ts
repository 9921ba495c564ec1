export { TickIcon } from './TickIcon';
