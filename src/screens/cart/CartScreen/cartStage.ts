/** How the fetch that the screen starts with each focus stands. "away": the screen lacks the focus. */
export type FetchOutcome = 'pending' | 'done' | 'failed' | 'away';

interface IKnowledge {
  outcome: FetchOutcome;
  hasLines: boolean;
  /** A short answer tells this, and not the lines. */
  itemCount: number;
  /** A fetch or a change runs, whoever started it. */
  isBusy: boolean;
}

/** A cart without lines is called empty only when the back end has said so. */
export function cartStage({ outcome, hasLines, itemCount, isBusy }: IKnowledge): 'loading' | 'failed' | 'known' {
  if (hasLines) return 'known';
  if (isBusy || outcome === 'pending') return 'loading';
  if (outcome === 'failed') return 'failed';
  if (itemCount === 0) return 'known';
  return outcome === 'away' ? 'loading' : 'failed';
}
