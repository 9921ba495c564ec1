import {
  address,
  amount,
  color,
  count,
  filledText,
  flag,
  imageStyle,
  record,
  text,
  textStyle,
  viewStyle,
} from '@/core/shape';
import { ctaAction } from '@/widgets/ctaAction';

export const swipeSettings = record({
  text,
  isEnable: flag,
  /** In per cent of the rail. */
  threshold: amount,
  /** In milliseconds. */
  resetDelay: count,
  firstAction: ctaAction,
  secondAction: ctaAction,
  showLottieIcon: flag,
  sliderEnabledImage: address,
  sliderDisabledImage: address,
  sliderEnabledLottie: address,
  sliderDisabledLottie: address,
  config: record({
    railBackgroundColor: color,
    disabledRailBackgroundColor: color,
    thumbIconBackgroundColor: color,
    disabledThumbIconBackgroundColor: color,
    thumbIconBorderColor: color,
    disabledThumbIconBorderColor: color,
  }),
});

/** What the swipe reads of its card's `config`. */
export const swipeStyles = record({
  boostContainer: viewStyle,
  titleStyles: textStyle,
  thumbIconStyles: viewStyle,
  thumbIcon: imageStyle,
});

export const taskCta = record({
  label: text,
  variant: filledText,
  isEnable: flag,
  firstAction: ctaAction,
  secondAction: ctaAction,
});
