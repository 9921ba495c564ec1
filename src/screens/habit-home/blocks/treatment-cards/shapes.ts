/*
 * Declares which fields the treatment cards accept, and of what kind. Smaller records are built
 * first and nested in the exported ones; two of the cards spread the fields of `pressableCard` and
 * add their own. The types at the end are derived from the records, so a changed field changes the
 * props of the components too.
 */
import { appAction } from '@/core/actions';
import {
  address,
  amount,
  color,
  converted,
  count,
  filledText,
  flag,
  imageStyle,
  list,
  number,
  orElse,
  record,
  type Shaped,
  text,
  viewStyle,
} from '@/core/shape';

/** `marginTop` is a step of the theme's sizes. */
const containerStyles = record({ width: amount, backgroundColor: color, marginTop: number });

/**
 * Used by both the efficacy card and the milestone strip, so a change here reaches both.
 */
const progressBar = record({
  type: text,
  value: number,
  unit: text,
  isForTreatmentMilestones: flag,
  backGroundColor: color,
  barColor: color,
  image: address,
  icon: address,
  textOnIcon: text,
  iconPositionOffset: number,
  config: record({
    progressBarContainer: viewStyle,
    backOfBar: viewStyle,
    frontOfBar: viewStyle,
    ImageOfBar: viewStyle,
    barImageStyles: imageStyle,
    iconStyles: imageStyle,
  }),
});

/**
 * `containerActions` falls back to an empty list, so a press handler has a list to pass on even
 * when the data names no actions.
 */
const pressableCard = record({
  widgetHeading: filledText,
  heading: text,
  text,
  image: address,
  icon: address,
  containerStyles,
  containerActions: orElse(list(appAction), []),
});

export const efficacyCard = record({
  ...pressableCard.fields,
  progressText: text,
  progressBar,
  errorText: filledText,
  errorIcon: address,
  cta: record({ label: text, icon: address }),
});

const milestoneStrip = record({
  doesPreviousMilestonesExist: flag,
  doesMoreMilestonesExist: flag,
  checkedIcon: address,
  startMilestone: filledText,
  endMilestone: filledText,
  isCompleted: flag,
  lottieUrl: address,
  progressBar,
});

export const milestonesCard = record({ ...pressableCard.fields, pillText: filledText, milestones: milestoneStrip });

/** More segments than a year has days can't be meant, and each is a view. */
const segmentCount = converted(count, (segments) => (segments <= 366 ? segments : undefined));

/**
 * With 366 segments the count stands; 367 turns into undefined, for which the fallback here is 0,
 * so the card has no segments at all, not a shortened row.
 */
export const daysCard = record({
  icon: address,
  heading: text,
  text,
  completed: orElse(number, 0),
  noOfMilestones: orElse(segmentCount, 0),
  containerStyles,
});

/**
 * Unlike the pressable cards it has no `containerActions`, as its view handles no press.
 */
export const progressCard = record({
  value: number,
  maxValue: number,
  unit: orElse(text, '%'),
  heading: text,
  subText: text,
  footer: text,
  containerStyles,
});

export type ContainerStyles = Shaped<typeof containerStyles>;
export type PressableCardData = Shaped<typeof pressableCard>;
export type MilestoneStrip = Shaped<typeof milestoneStrip>;
