import { use } from 'react';

import { ModalTurnsContext } from './modalTurns';

/** For whoever opens a view that isn't ours: resolves when the modals that are open now have left the screen. */
export function useModalsGone(): () => Promise<void> {
  const turns = use(ModalTurnsContext);
  return async () => {
    if (!turns) return;
    let release: (() => void) | undefined;
    await new Promise<void>((resolve) => {
      release = turns.request(resolve);
    });
    release?.();
  };
}
