import { noop } from 'es-toolkit';

import { endProviderVisit, visitProvider } from '../payment-stand-in';
import type { IHyperSdk } from './types';

const STATUSES = { charged: 'CHARGED', 'not charged': 'AUTHORIZATION_FAILED', left: 'backpressed' };

interface IProcessRequest {
  requestId: string;
  payload: { action: string; orderId: string; paymentMethod?: string; cardNumber?: string; saveToLocker?: boolean };
}

/** It keeps no list of its calls, since they carry cards. */
export function createGatewayStandIn(): IHyperSdk {
  const listeners = new Set<(text: string) => void>();
  let instance: object | undefined;

  async function pay({ requestId, payload }: IProcessRequest): Promise<void> {
    const { action, orderId, paymentMethod: brand = '', cardNumber = '', saveToLocker } = payload;
    const asked = instance;
    const cardToSave = saveToLocker ? { brand, lastFour: cardNumber.slice(-4) } : undefined;
    const word = await visitProvider({ provider: 'Payment gateway', orderId, cardToSave });
    if (asked !== instance) return;
    const result = { action, status: STATUSES[word] };
    for (const listener of listeners) listener(JSON.stringify({ event: 'process_result', requestId, payload: result }));
  }

  return {
    version: 'stand-in',
    createHyperServices: () => void (instance ??= {}),
    preFetch: noop,
    initiate: noop,
    process(request) {
      if (!instance) throw new Error('The gateway has no instance.');
      void pay(JSON.parse(request) as IProcessRequest);
    },
    terminate() {
      instance = undefined;
      endProviderVisit();
    },
    onBackPressed: () => false,
    isNull: () => !instance,
    updateBaseViewController: noop,
    addListener(_, listener) {
      listeners.add(listener);
      return { remove: () => void listeners.delete(listener) };
    },
  };
}
