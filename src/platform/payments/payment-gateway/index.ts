import { findHyperSdk } from './hyperSdk';
import type { IHyperSdk } from './types';

export { findHyperSdk } from './hyperSdk';
export type { IHyperSdk } from './types';

export function getHyperSdk(): IHyperSdk {
  const sdk = findHyperSdk();
  if (!sdk) throw new Error("This build lacks the payment gateway's kit.");
  return sdk;
}

/** Empty without the kit: cash and payment apps don't need it. */
export const getJuspaySDKVersion = (): string => findHyperSdk()?.version ?? '';
