import { TrackerModal } from '@/shared/habits/TrackerModal';
import type { ICtaPress } from '@/widgets/actions';

import type { ITaskSheet } from './useTaskSheet';

/** Both records are what the page hands its widgets. */
interface ITaskSheetProps {
  context: ITaskSheet['context'] & { isEndPointCalled: boolean };
  actions: ITaskSheet['actions'] & {
    handleOnRewardEarned: (options?: { skipRefresh?: boolean }) => void;
    onRewardModalCtaClick: (press: ICtaPress) => Promise<void>;
  };
}

/** Draws the sheet of `useTaskSheet` while it is open. */
export function TaskSheet({ context: { modalData, isDisplayed, isEndPointCalled }, actions }: ITaskSheetProps) {
  const { setIsDisplayed, onModalDataSelected, handleOnRewardEarned, onRewardModalCtaClick } = actions;
  if (!isDisplayed) return null;
  return (
    <TrackerModal
      {...modalData}
      isDisplayed
      actions={{ setIsDisplayed, onSubmiting: onModalDataSelected, handleOnRewardEarned, onRewardModalCtaClick }}
      dynamicState={{ isEndPointCalled }}
    />
  );
}
