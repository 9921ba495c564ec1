export { PayButton } from './PayButton';
