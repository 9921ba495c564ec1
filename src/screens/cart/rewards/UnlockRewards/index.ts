export { UnlockRewards } from './UnlockRewards';
