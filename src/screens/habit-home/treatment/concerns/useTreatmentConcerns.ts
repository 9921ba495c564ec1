/*
 * Keeps the active concern and turns the back end's answer on it into a plan with its loading and
 * error state. Choosing a concern changes the request, and the answer follows from that.
 */
import { useState } from 'react';

import { useEventSwitch } from '@/actions';
import type { IAppAction } from '@/core/actions';

import { type TreatmentConcernItem, treatmentConcernItem, useConcernAnswer } from '../concern';
import { concernPlan } from './shape';

type Concerns = readonly TreatmentConcernItem[];

/** The first of each new list, until the customer chooses. */
function useConcernOfList(concerns: Concerns) {
  const [list, setList] = useState(concerns);
  const [activeConcern, choose] = useState(concerns[0]);
  // Lists are compared by reference, so equal concerns in a new array also reset the choice.
  // Setting state during render makes React start over before it shows the old choice.
  if (list !== concerns) {
    setList(concerns);
    choose(concerns[0]);
  }
  return [activeConcern, choose] as const;
}

export function useTreatmentConcerns({ concerns, disableFetch }: { concerns: Concerns; disableFetch: boolean }) {
  const [activeConcern, choose] = useConcernOfList(concerns);
  const { data: answer, askedAt = 0, error } = useConcernAnswer(activeConcern, { isHeldBack: disableFetch });
  const { onEventSwitch } = useEventSwitch();

  function onContainerClick(containerActions: readonly IAppAction[] = []): void {
    // Starts the actions in their order, without waiting for one to end.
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
      error,
    },
    actions: { onContainerClick, onPillClicked },
  };
}
