import { StackActions } from '@react-navigation/native';
import { isPlainObject } from 'es-toolkit';
import { useEffect, useEffectEvent } from 'react';

import { SCREENS } from '@/core/navigation/screenNames';
import FeedAppShell from '@/lumo/src/components/common/FeedAppShell';
import { textOf } from '@/lumo/src/utils/serverData';
import { resetTo } from '@/navigation/first-screen/chooseFirstScreen';
import type { IScreenProps } from '@/navigation/routeTable';
import { useOnBoardingFlowStore } from '@/stores/onboarding-flow';

import { leaveFor } from '../leaveFor';

/** The end of the flow opens what the customer was headed for. */
function readFlow(flowId: string, target: unknown) {
  if (!isPlainObject(target) || !target.screen) return { type: flowId };
  const { action: actionName, actionData = {} } = resetTo(target);
  return { type: flowId, deepLink: { actionName, actionData } };
}

/** Starts an onboarding flow. The flow lies over every screen, so the tabs can open beneath it. */
export function OnboardingScreen(screen: IScreenProps) {
  const start = useEffectEvent(() => {
    const { flowId, navDataPostOnBoarding }: Readonly<Record<string, unknown>> = { ...screen.route.params };
    if (textOf(flowId)) useOnBoardingFlowStore.getState().setFlowId(readFlow(textOf(flowId), navDataPostOnBoarding));
    leaveFor(screen, StackActions.replace(SCREENS.ROOT));
  });
  useEffect(() => start(), []);
  return <FeedAppShell />;
}
