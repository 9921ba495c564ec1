export { Verified } from './Verified';
