import type { IBoostActions } from '@/shared/habits/BoostControls';
import type { IHabitPageActions } from '@/shared/habits/HabitTaskCard';
import type { ICtaPress } from '@/widgets/actions';

import type { ITaskSheet } from './useTaskSheet';

type Press = (press: ICtaPress) => Promise<void>;

/**
 * What the habit pages offer their widgets under the same names. The day's tasks offer all of it, summary and locker a
 * part. Widgets ask by name at run time, so a name that a page misspells would only show as a dead button.
 */
export type HabitPageActions = IHabitPageActions &
  Omit<IBoostActions, 'setModalData'> &
  ITaskSheet['actions'] & {
    restockClicked: Press;
    onRewardCollect: Press;
    onSuccessRewardCallback: IHabitPageActions['handleOnRewardEarned'];
    handleGoBack: () => void;
  };
