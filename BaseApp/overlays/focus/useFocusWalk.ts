import { useEffect, useEffectEvent, useState } from 'react';

import { getIsFocusSeenFromStorage, setIsFocusSeenFromStorage } from '@/navigation/first-screen/seenFlows';
import { useBackKey } from '@/navigation/useBackKey';
import { elementsOfFlow, useFocusNudgeStore } from '@/stores/overlays';

const TIME_FOR_AN_ELEMENT = 2000;

/** The element that the named flow has reached. Any change of the flow's elements begins the walk again. */
export function useFocusWalk() {
  const flowName = useFocusNudgeStore(({ showFocusNudge }) => showFocusNudge);
  const elements = useFocusNudgeStore((store) => elementsOfFlow(store, store.showFocusNudge));
  const [walk, setWalk] = useState<{ elements: typeof elements; step: number }>();

  useEffect(() => {
    if (!flowName || elements.length === 0) return undefined;
    let isCurrent = true;
    void getIsFocusSeenFromStorage(flowName).then((isSeen) => isCurrent && !isSeen && setWalk({ elements, step: 0 }));
    return () => {
      isCurrent = false;
      setWalk(undefined);
    };
  }, [flowName, elements]);

  const element = walk?.elements === elements ? elements[walk.step] : undefined;

  function end(): void {
    if (!flowName) return;
    void setIsFocusSeenFromStorage(flowName);
    useFocusNudgeStore.getState().resetFlow(flowName);
  }

  function moveOn(): void {
    if (!walk) return;
    if (walk.step + 1 < elements.length) setWalk({ elements, step: walk.step + 1 });
    else end();
  }

  const onTimeUp = useEffectEvent(moveOn);
  useEffect(() => {
    if (!element?.autoPlay) return undefined;
    const timer = setTimeout(onTimeUp, TIME_FOR_AN_ELEMENT);
    return () => clearTimeout(timer);
  }, [element]);

  // Unanswered, the back key would move the screens under the walk. Who leaves it isn't led through it again.
  useBackKey(end, element !== undefined);

  return { element, moveOn };
}
