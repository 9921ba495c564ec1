export { useProceed } from './useProceed';
