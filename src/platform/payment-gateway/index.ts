import { once } from 'es-toolkit';
import { requireOptionalNativeModule } from 'expo';

import { hasPaymentStandIns } from '../payment-stand-in';
import { createGatewayStandIn } from './standIn';
import type { IHyperSdk } from './types';

export type { IHyperSdk } from './types';

const standIn = once(createGatewayStandIn);

/** Nothing in a build that lacks the kit. */
export const findHyperSdk = (): IHyperSdk | null =>
  hasPaymentStandIns() ? standIn() : requireOptionalNativeModule<IHyperSdk>('HyperSdkReact');

export function getHyperSdk(): IHyperSdk {
  const sdk = findHyperSdk();
  if (!sdk) throw new Error("This build lacks the payment gateway's kit.");
  return sdk;
}

/** Empty without the kit: cash and payment apps don't need it. */
export const getJuspaySDKVersion = (): string => findHyperSdk()?.version ?? '';
