import { useEffect, useEffectEvent } from 'react';

import { useAppActions } from '@/actions';
import type { IAppAction } from '@/core/actions';
import { SCREENS } from '@/core/navigation/screenNames';
import { filledText, needed, openRecord, record } from '@/core/shape';
import FeedAppShell from '@/lumo/src/components/common/FeedAppShell';
import { resetTo } from '@/navigation/first-screen/chooseFirstScreen';
import type { IScreenProps } from '@/navigation/routeTable';
import { useOnBoardingFlowStore } from '@/stores/onboarding-flow';

export const screenParams = record({
  flowId: filledText,
  /** Where the customer was headed. */
  navDataPostOnBoarding: openRecord({ screen: needed(filledText), nestedScreen: filledText }),
});

const flowRequest = (type: string, onward?: IAppAction) =>
  onward ? { type, deepLink: { actionName: onward.action, actionData: onward.actionData ?? {} } } : { type };

function isFlowOver(): boolean {
  const { flowId, flowData } = useOnBoardingFlowStore.getState();
  return !flowId && !flowData;
}

/** Takes the screen off the stack, also from under others. Where it was the lowest, the tabs take its place. */
function withdraw({ navigation, route }: IScreenProps): void {
  const { routes } = navigation.getState();
  const others = routes.filter(({ key }) => key !== route.key);
  if (others.length === routes.length) return;
  const needsTabs = routes[0]?.key === route.key && others[0]?.name !== SCREENS.ROOT;
  const left = needsTabs ? [{ name: SCREENS.ROOT }, ...others] : others;
  navigation.dispatch({ type: 'RESET', payload: { index: left.length - 1, routes: left } });
}

/** Starts an onboarding flow and waits under it. */
export function OnboardingScreen(screen: IScreenProps) {
  const { handleAppAction } = useAppActions();
  const { flowId, navDataPostOnBoarding } = screenParams(screen.route.params) ?? {};
  // Without a flow there is nothing to wait for, and only the tabs to go to.
  const onward = flowId ? navDataPostOnBoarding && resetTo(navDataPostOnBoarding) : resetTo({});

  const leave = useEffectEvent(() => {
    const isOnTop = screen.navigation.getState().routes.at(-1)?.key === screen.route.key;
    if (isOnTop && onward) void handleAppAction(onward);
    withdraw(screen);
  });
  const start = useEffectEvent((type: string) =>
    useOnBoardingFlowStore.getState().setFlowId(flowRequest(type, onward)),
  );

  useEffect(() => {
    if (!flowId) return leave();
    start(flowId);
    // The flow's closing actions come first: they may open a screen, or start the next flow.
    return useOnBoardingFlowStore.subscribe(() => queueMicrotask(() => isFlowOver() && leave()));
  }, [flowId]);

  return <FeedAppShell />;
}
