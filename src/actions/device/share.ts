import { noop } from 'es-toolkit';

import { type IShareOptions, type ISingleShareOptions, Share } from '@/platform/share';

type Callback = () => void;

async function tell(sharing: Promise<boolean>, onSuccess: Callback, onFailure: Callback): Promise<void> {
  const isShared = await sharing.catch(() => false);
  if (isShared) onSuccess();
  else onFailure();
}

const actions = {
  /** Leaves it to the customer into which app the content goes. */
  genericShare: (options: IShareOptions, onSuccess: Callback = noop, onFailure: Callback = noop) =>
    tell(Share.open(options), onSuccess, onFailure),
  singleShare: (options: ISingleShareOptions, onSuccess: Callback = noop, onFailure: Callback = noop) =>
    tell(Share.shareSingle(options), onSuccess, onFailure),
};

export const useShare = (): typeof actions => actions;
