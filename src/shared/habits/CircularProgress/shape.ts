import {
  address,
  amount,
  color,
  filledText,
  flag,
  imageStyle,
  number,
  record,
  text,
  textStyle,
  viewStyle,
} from '@/core/shape';
import { ctaAction } from '@/widgets/ctaAction';

const ring = { text: filledText, radius: amount, value: number, maxValue: number, unit: text };

export const circularProgressAndText = record({
  ...ring,
  progress: record({ progressValue: number }),
  config: record({ containerStyles: viewStyle, textStyles: textStyle, progressStyles: textStyle }),
  nativeId: filledText,
});

export const circularProgressHeader = record({
  ...ring,
  showProgressIndicator: flag,
  /** The line under the title while tasks are pending. Without it there is no line at all. */
  subText: filledText,
  tasksCompletedText: text,
  icon: address,
  ...ctaAction.fields,
  /** Picture and press once all is done. */
  success: record({ icon: address, ...ctaAction.fields }),
  tasksProgress: record({ pendingTask: number, progressValue: number }),
  progressValueColor: color,
  textColor: color,
  subTextColor: color,
  completedTextColor: color,
  config: record({
    containerStyles: viewStyle,
    textStyles: textStyle,
    subTextStyles: textStyle,
    iconStyles: imageStyle,
    progressValueStyle: textStyle,
  }),
  circularProgressBarNativeIds: record({ progress: filledText, subText: filledText }),
});
