export { TruckIcon } from './TruckIcon';
