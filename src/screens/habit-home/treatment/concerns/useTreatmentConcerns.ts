import { useState } from 'react';

import { useEventSwitch } from '@/actions';
import type { IAppAction } from '@/core/actions';
import { endsScreen } from '@/session/launch-failure';

import { type TreatmentConcernItem, treatmentConcernItem, useConcernAnswer } from '../concern';
import { concernPlan } from './shape';

type Concerns = readonly TreatmentConcernItem[];

export function useTreatmentConcerns({ concerns, disableFetch }: { concerns: Concerns; disableFetch: boolean }) {
  // A choice holds for the list from which it was made.
  const [choice, setChoice] = useState<{ among: Concerns; concern?: TreatmentConcernItem }>();
  const activeConcern = choice?.among === concerns ? choice.concern : concerns[0];
  const { data: answer, error } = useConcernAnswer(activeConcern, { isHeldBack: disableFetch });
  const { onEventSwitch } = useEventSwitch();

  function onContainerClick(containerActions: readonly IAppAction[] = []): void {
    for (const { action, actionData = {} } of containerActions) void onEventSwitch(action, actionData);
  }
  /** Any widget of the plan may call it. */
  const onPillClicked = (concern: unknown) => setChoice({ among: concerns, concern: treatmentConcernItem(concern) });

  return {
    state: {
      activeConcern,
      treatmentPlanData: concernPlan(answer?.data) ?? {},
      isConcernDataLoading: !answer && !error,
      error: endsScreen(error, answer) ? error : null,
    },
    actions: { onContainerClick, onPillClicked },
  };
}
