/*
 * Describes the record of a log button: texts, image, two actions and style overrides for each
 * part. The component's prop types are derived from it.
 */
import { address, filledText, flag, imageStyle, record, text, textStyle, viewStyle } from '@/core/shape';
import { ctaAction } from '@/widgets/ctaAction';

export const logButton = record({
  text,
  /** The label once its call has succeeded. */
  successText: text,
  image: address,
  variant: filledText,
  isEnabled: flag,
  nativeId: text,
  firstAction: ctaAction,
  secondAction: ctaAction,
  config: record({
    buttonContainer: viewStyle,
    buttonStyles: viewStyle,
    imageStyles: imageStyle,
    textStyles: textStyle,
  }),
});
