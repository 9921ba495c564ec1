/*
 * Describes what a reward button gets from its widget data: its texts and icons, whether it is
 * enabled, the two actions behind it and the styles.
 */
import { address, flag, imageStyle, record, text, textStyle, viewStyle } from '@/core/shape';
import { ctaAction } from '@/widgets/ctaAction';

export const rewardCollect = record({
  text,
  icon: address,
  button: record({ text, icon: address, isEnable: flag }),
  firstAction: ctaAction,
  secondAction: ctaAction,
  config: record({
    rewardContainer: viewStyle,
    innerContainer: viewStyle,
    rewardIcon: imageStyle,
    rewardText: textStyle,
    buttonStyles: viewStyle,
    buttonImage: imageStyle,
    buttonTextStyle: textStyle,
  }),
});
