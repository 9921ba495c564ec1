import {
  address,
  anything,
  color,
  filledText,
  imageStyle,
  record,
  type Shaped,
  text,
  textStyle,
  viewStyle,
} from '@/core/shape';

export const progressBar = record({
  /** The label. It may hold simple markup, as the value may. */
  progress: text,
  /** Only a text shows. */
  progressValue: anything,
  /** A small picture before the value. */
  progressImage: address,
  config: record({
    taskProgressStyle: viewStyle,
    progressStyles: textStyle,
    progressValueStyles: textStyle,
    imageStyle,
    progressColor: color,
    valueColor: color,
  }),
  /** Names for the label and the value by which the platform's own tools find them. */
  nativeIds: record({ text1: filledText, text2: filledText }),
});

export type IProgressBarProps = Shaped<typeof progressBar>;
