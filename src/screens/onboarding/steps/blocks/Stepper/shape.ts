/*
 * Describes the data a stepper takes: its pages, the page to begin on and its progress bar. Small
 * descriptions are built first and joined in the stepper at the end. The exported types are
 * derived from them, so a changed description shows up as a type error in code that relied on the
 * old one.
 */
import { appAction } from '@/core/actions';
import {
  address,
  amount,
  anyRecord,
  count,
  filledList,
  filledText,
  list,
  needed,
  orElse,
  record,
  type Shaped,
  textProps,
  textStyle,
  viewStyle,
} from '@/core/shape';
import { sound } from '@/utils/feedback';

import { buttonSettings } from '../ButtonWidget';
import { imageSettings, playerSettings } from '../pictureSettings';

/**
 * Falls back to an empty list, so a page can hand its load actions on without a check.
 */
const appActions = orElse(list(appAction), []);

const page = record({
  /** A composition. */
  data: anyRecord,
  onLoadActions: appActions,
  footerCta: record({ config: needed(buttonSettings), actions: appActions }),
  onFinishAnimationData: record({ jsonLink: needed(address), aspectRatio: orElse(amount, 1), sound }),
});
export type IStepperPage = Shaped<typeof page>;

/**
 * The shared settings hold no address, so both kinds of picture add one here and need it.
 */
const dotIcon = record({
  imageProps: record({ ...imageSettings.fields, url: needed(address) }),
  lottieProps: record({ ...playerSettings.fields, url: needed(address) }),
});
export type IDotIcon = Shaped<typeof dotIcon>;

const dots = list(record({ label: filledText, activeIcon: dotIcon, inActiveIcon: dotIcon, completedIcon: dotIcon }));

const progressBarSettings = record({
  steps: dots,
  currentStep: count,
  stepDotDiameter: amount,
  labelContainerWidth: amount,
  barHeight: amount,
  animationDuration: count,
  progressBarStyle: viewStyle,
  filledBarStyle: viewStyle,
  dotBackgroundStyle: viewStyle,
  labelContainerStyle: viewStyle,
  labelStyle: textStyle,
  activeStepLabelStyle: textStyle,
  completedStepLabelStyle: textStyle,
  labelProps: textProps,
});
export type IProgressBarSettings = Shaped<typeof progressBarSettings>;

export const stepper = record({
  initialStep: orElse(count, 0),
  stepsData: needed(filledList(page)),
  progressBarData: record({ stepsConfiguration: dots, config: progressBarSettings }),
});
