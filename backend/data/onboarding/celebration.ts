import type { Visitor } from './visitor.ts';

export const celebration = ({ origin }: Visitor) => ({
  type: 'ANIMATION',
  data: {
    jsonLink: `${origin}/lottie-files/celebration.json`,
    aspectRatio: 0.5,
    closeAfterAnimation: true,
    sound: { type: 'reward' },
    overlayConfig: { backgroundColor: '#FFFFFF' },
  },
});

export const brokenCelebrations = ({ origin }: Visitor) => ({
  noAnimation: { type: 'ANIMATION', data: null },
  unreadableAnimation: {
    type: 'ANIMATION',
    data: { jsonLink: `${origin}/images/logo.svg`, closeAfterAnimation: true, aspectRatio: 0, sound: 'loud' },
  },
  endlessAnimation: {
    type: 'ANIMATION',
    data: { jsonLink: `${origin}/lottie-files/gift.json`, loop: true, animationDuration: 'long', overlayConfig: [] },
  },
});
