import { useState } from 'react';

/** After "waiting" and "done" the button rests until the page sends it anew. */
export type ButtonPhase = 'ready' | 'started' | 'waiting' | 'done';

/** A button that works once. It is ready again when the page sends another text or flag. */
export function useButtonPhase(text: unknown, isEnabled: unknown): [ButtonPhase, (phase: ButtonPhase) => void] {
  const [phase, setPhase] = useState<ButtonPhase>('ready');
  const [sent, setSent] = useState({ text, isEnabled });
  if (sent.text !== text || sent.isEnabled !== isEnabled) {
    setSent({ text, isEnabled });
    setPhase('ready');
  }
  return [phase, setPhase];
}
