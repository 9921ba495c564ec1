import { useState } from 'react';

import { numberOf, recordOf } from '@/lumo/src/utils/serverData';
import WidgetLayout, { type IHeaderWidgetProps, type IWidgetLayoutProps } from '@/widgets/frames/WidgetLayout';

import { GoalProgressBar, type IGoalProgress } from './GoalProgressBar';

interface IGoalProgressBarContainerProps {
  layout?: IWidgetLayoutProps | null;
  header?: IHeaderWidgetProps | null;
  data?: Partial<IGoalProgress> | null;
  dynamicState?: { tasksProgress?: { progressValue?: number } | null } | null;
}

/** How near the customer is to a goal. It rises with the tasks that they complete while the page is open. */
export function GoalProgressBarContainer({ layout, header, data, dynamicState }: IGoalProgressBarContainerProps) {
  const goal = recordOf(data);
  if (!goal) return null;
  const completePercentage = numberOf(goal.completePercentage) ?? 0;
  return (
    <WidgetLayout {...layout}>
      <WidgetLayout.Header {...header} />
      <RisingBar
        // What the back end counted anew holds again.
        key={completePercentage}
        {...goal}
        completePercentage={completePercentage}
        progressValue={numberOf(dynamicState?.tasksProgress?.progressValue) ?? 0}
      />
    </WidgetLayout>
  );
}

GoalProgressBarContainer.context = ['tasksProgress'];

function RisingBar({ progressValue, ...goal }: IGoalProgress & { progressValue: number }) {
  const [shown, setShown] = useState(goal.completePercentage);
  if (progressValue > goal.completePercentage && progressValue !== shown) setShown(progressValue);
  return <GoalProgressBar state={{ ...goal, completePercentage: shown }} />;
}
