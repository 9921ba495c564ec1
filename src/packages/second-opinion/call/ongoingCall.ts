import type { ICall } from '@/platform/chat';

let ongoing: ICall | undefined;

/** Until the returned function is called. */
export function holdCall(call: ICall): () => void {
  ongoing = call;
  return () => void (ongoing = undefined);
}

/** A doctor who calls again has lost the first call. */
export const isInCallWithAnother = (call: ICall): boolean =>
  ongoing !== undefined && ongoing.getCallInitiator().uid !== call.getCallInitiator().uid;
