import { once } from 'es-toolkit';

import { hasStandIns } from '../../stand-in';
import { createGatewayStandIn } from './standIn';
import type { IHyperSdk } from './types';

const standIn = once(createGatewayStandIn);

/** Nothing in a build that lacks the kit. */
export const findHyperSdk = (): IHyperSdk | null => (hasStandIns() ? standIn() : null);
