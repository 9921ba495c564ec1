import { use, useEffect, useRef, useState } from 'react';
import { Platform } from 'react-native';

import { ModalTurnsContext } from './modalTurns';

/** Longer than a modal takes to fade away; one whose screen is left reports nothing. */
const GONE_AT_THE_LATEST = 600;

/** Whether a modal that wants to be `visible` may be shown now. `onGone` is for the platform's report. */
export function useModalTurn(visible: boolean): { isShown: boolean; onGone: () => void } {
  const turns = use(ModalTurnsContext);
  const [hasTurn, setHasTurn] = useState(false);
  const giveBack = useRef<() => void>(undefined);

  useEffect(() => {
    if (!visible || !turns) return undefined;
    // Opened again on its way out, it stays in a browser, lest it come up anew under a finger that is down already.
    if (Platform.OS === 'web') giveBack.current?.();
    let isShown = false;
    const release = turns.request(() => {
      isShown = true;
      setHasTurn(true);
    });
    return () => {
      setHasTurn(false);
      // Android takes a modal away at once and reports nothing.
      if (!isShown || Platform.OS === 'android') return release();
      const timer = setTimeout(release, GONE_AT_THE_LATEST);
      giveBack.current = () => {
        clearTimeout(timer);
        release();
      };
    };
  }, [visible, turns]);

  return { isShown: visible && (hasTurn || !turns), onGone: () => giveBack.current?.() };
}
