import { address, flag, oneOf, record, text } from '@/core/shape';

export const boostStep = record({
  status: oneOf(['completed', 'active', 'inactive']),
  title: text,
  description: text,
  completedIcon: address,
  image: record({ isLottieUrlEnable: flag, lottieUrl: address, imageUrl: address }),
});
