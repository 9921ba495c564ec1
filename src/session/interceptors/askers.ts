import type { ICallRequest } from '@/core/http';

import { watchCustomer } from '../customer';

const askers = new WeakMap<ICallRequest, () => boolean>();

export function rememberAsker(request: ICallRequest): void {
  askers.set(request, watchCustomer());
}

/** Whether the customer who asked is still the one in force when the answer comes. */
export const isAskerStillHere = (request: ICallRequest): boolean => askers.get(request)?.() ?? true;
