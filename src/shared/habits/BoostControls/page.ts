import type { ICtaPress, IPageProgress } from '@/widgets/actions';

/** What a boost takes of its page. */
export interface IBoostActions {
  onSwipeToBoost: (press: ICtaPress) => unknown;
  onTaskCompleted: (press: ICtaPress) => unknown;
  /** Reloads the page. */
  onSuccessSwipeCallback: () => void;
  setRewardButtonEnabled: (isEnabled: boolean) => void;
  setIsDisplayed: (isDisplayed: boolean) => void;
  setModalData: (data: unknown) => void;
}

export interface IBoostControl {
  index?: number;
  dynamicState?: Partial<IPageProgress>;
  actions?: Partial<IBoostActions>;
}

export const SWIPE_ACTIONS = [
  'onSwipeToBoost',
  'onSuccessSwipeCallback',
  'setRewardButtonEnabled',
  'setIsDisplayed',
  'setModalData',
];

export const BOOST_ACTIONS = [...SWIPE_ACTIONS, 'onTaskCompleted'];
