import {
  address,
  color,
  filledText,
  flag,
  imageStyle,
  record,
  type Shaped,
  text,
  textStyle,
  viewStyle,
} from '@/core/shape';
import { progressAnimation } from '@/lumo/src/components/common/ProgressAnimation/shape';
import { swipeSettings, swipeStyles, taskCta } from '@/shared/habits/BoostControls';
import { boostTimer } from '@/shared/habits/BoostCountDown';
import { progressBlock } from '@/shared/habits/HabitAccordionTasks';

export const swipeToBoostCard = record({
  isCompleted: flag,
  completeText: text,
  /** Counts down on the completed card. */
  timer: boostTimer,
  heading: record({
    title: record({ text, color }),
    reward: record({ text, variant: filledText, color, bgColor: color }),
    endsInTimer: boostTimer,
  }),
  background: record({ background: color, borderColor: color, image: address, bottomImage: address }),
  taskProgress: progressBlock,
  showHorizontalLine: flag,
  showMore: record({
    startText: text,
    endText: text,
    image: address,
    config: record({ container: viewStyle, startText: textStyle, endText: textStyle, image: imageStyle }),
    nativeIds: record({ containerNativeId: text, startText: text, endText: text }),
  }),
  progressAnimation,
  /** Takes the place of the swipe. */
  taskCta,
  swipeToBoost: swipeSettings,
  config: record({
    ...swipeStyles.fields,
    outerContainerStyle: viewStyle,
    containerStyle: viewStyle,
    innerContainerStyle: viewStyle,
    completeTextStyles: textStyle,
    timmerTextStyles: textStyle,
    horizontalLineStyles: viewStyle,
    lineContainer: viewStyle,
  }),
});

export type ISwipeToBoostProps = Shaped<typeof swipeToBoostCard>;
