import { useEventSwitch } from '@/actions';
import type { IAppAction } from '@/core/actions';
import { endsScreen } from '@/session/launch-failure';

import { type TreatmentConcernItem, treatmentConcernItem, useActiveConcern, useConcernAnswer } from '../concern';
import { concernPlan } from './shape';

type Concerns = readonly TreatmentConcernItem[];

export function useTreatmentConcerns({ concerns, disableFetch }: { concerns: Concerns; disableFetch: boolean }) {
  const [activeConcern, choose] = useActiveConcern(concerns);
  const { data: answer, askedAt = 0, error } = useConcernAnswer(activeConcern, { isHeldBack: disableFetch });
  const { onEventSwitch } = useEventSwitch();

  function onContainerClick(containerActions: readonly IAppAction[] = []): void {
    for (const { action, actionData = {} } of containerActions) void onEventSwitch(action, actionData);
  }
  /** Any widget of the plan may call it. */
  const onPillClicked = (concern: unknown) => choose(treatmentConcernItem(concern));

  return {
    state: {
      activeConcern,
      askedAt,
      treatmentPlanData: concernPlan(answer?.data) ?? {},
      isConcernDataLoading: !answer && !error,
      error: endsScreen(error, answer) ? error : null,
    },
    actions: { onContainerClick, onPillClicked },
  };
}
