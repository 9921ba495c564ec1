export { type IUnlockRewardsProps, UnlockRewards } from './UnlockRewards';
