import { useUntilNextAnswer } from '@/core/answers';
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
        {...goal}
        completePercentage={completePercentage}
        progressValue={numberOf(dynamicState?.tasksProgress?.progressValue) ?? 0}
      />
    </WidgetLayout>
  );
}

GoalProgressBarContainer.context = ['tasksProgress'];

function RisingBar({ progressValue, ...goal }: IGoalProgress & { progressValue: number }) {
  // The page counts from zero again as soon as it asks for its next answer.
  const [reached, setReached] = useUntilNextAnswer(0);
  if (progressValue > reached) setReached(progressValue);
  const completePercentage = Math.max(goal.completePercentage, progressValue, reached);
  return <GoalProgressBar state={{ ...goal, completePercentage }} />;
}
