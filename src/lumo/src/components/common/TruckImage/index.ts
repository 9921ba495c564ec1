export { TruckImage as default } from './TruckImage';
