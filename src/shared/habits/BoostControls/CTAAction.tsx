import type { Shaped } from '@/core/shape';
import { PAGE_PROGRESS, useActionsHook } from '@/widgets/actions';

import { BoostButton } from './BoostButton';
import type { IBoostControl } from './page';
import type { taskCta } from './shape';

interface ICTAActionProps extends IBoostControl {
  taskCta: Shaped<typeof taskCta>;
}

/** Runs the actions of a boost's task by a press. */
export function CTAAction({ index, taskCta: cta, dynamicState, actions = {} }: ICTAActionProps) {
  const { firstAction, secondAction, ...look } = cta;
  const { onTaskCompleted, setModalData, setIsDisplayed, onSuccessSwipeCallback } = actions;
  const engine = useActionsHook({
    state: { isCartUpdating: false, ...dynamicState, index, firstAction, secondAction },
    actions: {
      onTaskCompleted,
      setModalData,
      setIsDisplayed,
      handleOnSuccess({ refreshPage }) {
        if (refreshPage === true) onSuccessSwipeCallback?.();
      },
    },
  });
  return <BoostButton {...look} isLoading={engine.state.isLoading} onPress={engine.actions.handleOnClick} />;
}

CTAAction.actions = ['onSuccessSwipeCallback', 'onTaskCompleted'];
CTAAction.context = PAGE_PROGRESS;
