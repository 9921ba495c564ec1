export interface IProgressStep {
  id?: string;
  /** Stands under the marker. */
  label?: string;
  /** "inactive" when it is missing. */
  status?: 'inactive' | 'active' | 'completed';
  /** Address of the marker of a completed step. */
  checkedIcon?: string;
  /** Address of the animation that ends a completed journey. */
  lottieIcon?: string;
}

export interface IProgressConfig {
  /** The band goes after a while, and stays away until the app fetches its configuration again. */
  autoHide?: boolean;
  /** Milliseconds. */
  visibilityTime?: number;
  fadeAnimationDuration?: number;
  showCta?: boolean;
  backgroundColor?: string;
  activeStepTextColor?: string;
  inactiveStepTextColor?: string;
  completedStepTextColor?: string;
}

export interface IProgressCta {
  label?: string;
  /** A server action's name. */
  action?: string;
  actionData?: Readonly<Record<string, unknown>> | null;
}

export interface IStepProgressIndicatorWrapperProps {
  config?: IProgressConfig | null;
  steps?: readonly (IProgressStep | null)[] | null;
  cta?: IProgressCta | null;
  /** The place that its events name. */
  from?: string;
}
