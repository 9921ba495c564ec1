export { BoostAppShell } from './BoostAppShell';
export { BoostFrame } from './BoostFrame';
export { boostWidget } from './shape';
