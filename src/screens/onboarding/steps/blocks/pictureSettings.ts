import { amount, filledText, flag, imageStyle, oneOf, record, viewStyle } from '@/core/shape';

/** What the back end may set on an image and on an animation. Both are made to be spread. */
export const imageSettings = record({
  resizeMode: filledText,
  style: imageStyle,
  blurRadius: amount,
  alt: filledText,
  accessibilityLabel: filledText,
  testID: filledText,
});

export const playerSettings = record({
  autoPlay: flag,
  loop: flag,
  speed: amount,
  resizeMode: oneOf(['cover', 'contain']),
  style: viewStyle,
});
