export { useCred } from './useCred';
