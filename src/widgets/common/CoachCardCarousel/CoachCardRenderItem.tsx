import { useActionsHook, useEventSwitchActionsHook } from '../../actions';
import CoachCard, { type ICoachCard } from '../CoachCard';

/** A coach's card that runs its actions itself, on whatever page it stands. */
export function CoachCardRenderItem({ index, ...card }: ICoachCard & { index: number }) {
  const [{ context }, { onCtaClick }] = useEventSwitchActionsHook();
  const { firstAction, secondAction } = card.footer?.cta ?? {};
  const { state, actions } = useActionsHook({
    state: { ...context, index, firstAction, secondAction },
    actions: { onTaskCompleted: onCtaClick },
  });
  return <CoachCard {...card} actions={{ onCtaClick: actions.handleOnClick }} isLoading={state.isLoading} />;
}
