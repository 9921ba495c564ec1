export { BoostStep } from './BoostStep';
export { boostStep } from './shape';
