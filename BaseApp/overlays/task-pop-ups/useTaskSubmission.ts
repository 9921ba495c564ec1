import { useEffect, useRef, useState } from 'react';
import type { DimensionValue, LayoutChangeEvent } from 'react-native';

import { type ActionData, appActionsWithUserInput, useAppActions } from '@/actions';
import { watchCustomer } from '@/session/customer';
import type { ITaskPopUpProps } from '@/stores/overlays/popUpShapes';
import { analytics, EVENT_MAP } from '@/utils/analytics';

/** What all pop-ups do: report that they show, and hand the customer's `input` to the actions of their button. */
export function useTaskSubmission(popUp: ITaskPopUpProps, input: ActionData, eventInput: ActionData) {
  const { analyticsData, cta, showFinalScreen, actionTimeOut, closeBottomSheet } = popUp;
  const { handleAppActionsAsync } = useAppActions();
  const [height, setHeight] = useState<DimensionValue>('100%');
  const [finalScreenEnabled, setFinalScreenEnabled] = useState(false);
  const isSubmitted = useRef(false);

  useEffect(() => {
    analytics.trigger(EVENT_MAP.BOTTOM_MODAL_VIEWED, analyticsData ?? {});
  }, [analyticsData]);

  function handleSubmitButtonClick(): void {
    if (isSubmitted.current) return;
    isSubmitted.current = true;
    const actions = appActionsWithUserInput(cta?.actions ?? [], input, eventInput);
    const isStillTheirs = watchCustomer();
    function finish() {
      closeBottomSheet();
      if (isStillTheirs()) void handleAppActionsAsync(actions);
    }
    if (!showFinalScreen) return finish();
    setFinalScreenEnabled(true);
    // Never cancelled: who closes the sheet over the final screen has answered all the same.
    setTimeout(finish, actionTimeOut);
  }

  const handleLayoutChange = ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height);
  return [
    { finalScreenEnabled, height },
    { handleSubmitButtonClick, handleLayoutChange },
  ] as const;
}
