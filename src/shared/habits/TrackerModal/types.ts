import type { IPermissionActions } from '@/shared/habits/ToggleSwitch';
import type { ICtaPress } from '@/widgets/actions';
import type { CtaAction } from '@/widgets/ctaAction';

export interface IReminderChoice {
  secondAction?: CtaAction;
  /** `time` is an ISO text. */
  data: { time: string; id: string | number };
}

export interface ITrackerModalActions extends IPermissionActions {
  /** Gets the chosen option, or an `IReminderChoice`. */
  onSubmiting: (choice: object) => void;
  setIsDisplayed: (isDisplayed: boolean) => void;
  handleOnRewardEarned: (options: { skipRefresh: boolean }) => void;
  /** Its promise tells the button when the call is over. */
  onRewardModalCtaClick: (press: ICtaPress) => unknown;
}
