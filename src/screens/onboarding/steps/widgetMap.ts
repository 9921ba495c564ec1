import type { IStepViews } from './step';

/** From a step's type to its view. "ANIMATION" has none: it plays in the animation overlay. */
export const ON_BOARDING_WIDGET_MAP: IStepViews = {
  // A line each, in the order of the alphabet: `SPACER: () => Spacer`.
};
