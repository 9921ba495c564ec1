export { RewardCollect } from './RewardCollect';
