import { useTheme } from '@/lumo/src/theme';
import { BoostButton } from '@/shared/habits/BoostControls';
import { BoostStep } from '@/shared/habits/BoostStep';

import type { BoostTask } from './boostDetailsRequest';

interface IBoostTaskItemProps {
  task: BoostTask;
  isLast: boolean;
  handeTaskCtaOnClick: (cta: NonNullable<BoostTask['taskCta']>) => void;
}

export function BoostTaskItem({ task, isLast, handeTaskCtaOnClick }: IBoostTaskItemProps) {
  const { SUCCESS, TEXT } = useTheme().DLS.COLOR;
  const { status = 'active', taskCta } = task;
  const title = { completed: SUCCESS[500], active: TEXT.PRIMARY_TEXT, inactive: TEXT.DISABLED_TEXT }[status];
  const description = status === 'inactive' ? TEXT.DISABLED_TEXT : TEXT.SECONDARY_TEXT;
  const line = status === 'completed' ? SUCCESS[500] : TEXT.DISABLED_TEXT;
  return (
    <BoostStep {...task} colors={{ ring: title, title, description, line: isLast ? undefined : line }} loops>
      {taskCta && <BoostButton {...taskCta} onPress={() => handeTaskCtaOnClick(taskCta)} />}
    </BoostStep>
  );
}
