import {
  address,
  filledText,
  flag,
  imageStyle,
  list,
  record,
  type Shaped,
  text,
  textStyle,
  viewStyle,
} from '@/core/shape';
import { progressBar } from '@/shared/habits/ProgressBar';
import { progressRow } from '@/shared/habits/ShowList';

export const progressBlock = record({
  title: text,
  /** These two stand at the end of the heading. */
  image: address,
  subText: text,
  /** Folds away what follows the third row. The back end spells it so. */
  isAccodion: flag,
  /** Hides the whole block. */
  isCollapsible: flag,
  list: list(progressRow),
  variant: filledText,
  config: record({
    ...progressBar.fields.config.fields,
    listContainerStyle: viewStyle,
    titleContainer: viewStyle,
    titleStyles: textStyle,
    subTextStyles: textStyle,
    imageStyles: imageStyle,
    outerContainerStyles: viewStyle,
    innerContainerStyles: viewStyle,
    pressableStyles: textStyle,
  }),
});

export const progressCard = record({ progressRecord: list(progressBlock), isAccodion: flag });

export type IHabitAccordionTasksProgressProps = Shaped<typeof progressBlock>;
export type IHabitAccordionTasksListProps = Shaped<typeof progressCard>;
