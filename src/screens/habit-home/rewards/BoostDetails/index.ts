export { BoostDetails } from './BoostDetails';
