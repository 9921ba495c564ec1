import { useUntilNextAnswer } from '@/core/answers';
import { type ICtaPress, useActionsHook, useEventSwitchActionsHook } from '@/widgets/actions';

import { ActivityCard } from './ActivityCard';
import type { Activity } from './shape';

const isForCart = (action?: string) => action === 'ADD_TO_CART' || action === 'ADD_TO_CART_MULTIPLE';

/** An activity that runs its own actions. It is done when the last of its calls and adds has succeeded. */
export function ActivityCardRenderItem({ item, index }: { item: Activity; index: number }) {
  const [{ context }, { onCtaClick }] = useEventSwitchActionsHook();
  const [isDone, setIsDone] = useUntilNextAnswer(false);

  const onTaskCompleted = (press: ICtaPress) =>
    onCtaClick({
      ...press,
      callBack(outcome) {
        if (isForCart(outcome?.action)) setIsDone(true);
        press.callBack?.(outcome);
      },
    });
  const { state, actions } = useActionsHook({
    state: { ...context, index, firstAction: item.cta?.firstAction, secondAction: item.cta?.secondAction },
    actions: { onTaskCompleted, handleOnLastSuccess: (_, following) => setIsDone(!isForCart(following?.action)) },
  });

  return <ActivityCard {...item} isLoading={state.isLoading} isDone={isDone} onCtaClick={actions.handleOnClick} />;
}
