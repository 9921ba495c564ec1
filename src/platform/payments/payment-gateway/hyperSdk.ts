import { once } from 'es-toolkit';

import { hasPaymentStandIns } from '../payment-stand-in';
import { createGatewayStandIn } from './standIn';
import type { IHyperSdk } from './types';

const standIn = once(createGatewayStandIn);

/** Nothing in a build that lacks the kit. */
export const findHyperSdk = (): IHyperSdk | null => (hasPaymentStandIns() ? standIn() : null);
