import { createContext, type ReactNode, useState } from 'react';

interface ModalTurns {
  /** Calls `open` when it is this modal's turn. The returned function gives the turn back, or the place in the queue. */
  request(open: () => void): () => void;
}

function createModalTurns(): ModalTurns {
  const queue: (() => void)[] = [];
  return {
    request(open) {
      const turn = () => open();
      queue.push(turn);
      if (queue[0] === turn) turn();
      return () => {
        const place = queue.indexOf(turn);
        if (place < 0) return;
        queue.splice(place, 1);
        if (place === 0) queue[0]?.();
      };
    },
  };
}

/** Without a provider there are no neighbours. */
export const ModalTurnsContext = createContext<ModalTurns | null>(null);

/**
 * iOS drops a modal that opens beside one that is still open or on its way out. So the modals below a provider take
 * turns. A modal inside another one is no neighbour of it, and has a provider of its own around it.
 */
export function ModalTurnsProvider({ children }: { children?: ReactNode }) {
  const [turns] = useState(createModalTurns);
  return <ModalTurnsContext value={turns}>{children}</ModalTurnsContext>;
}
