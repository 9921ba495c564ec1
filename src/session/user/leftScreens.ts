import { navigationRef } from '@/core/navigation/navigationRef';
import { SCREENS } from '@/core/navigation/screenNames';

import { useRawUserStore } from './useRawUserStore';

/** Route keys of the screens that were open when a customer left, with that customer's id. */
const owners = new Map<string, unknown>();

/** The screens stay open, with all that was typed into them, in case the same customer comes back. */
export async function reserveOpenScreens(customerId: Promise<unknown>): Promise<void> {
  const routes = navigationRef.isReady() ? (navigationRef.getRootState()?.routes ?? []) : [];
  const owner = await customerId;
  for (const { key, name } of routes) if (name !== SCREENS.AUTH && !owners.has(key)) owners.set(key, owner);
}

/** Its parameters and its state may hold anything of that customer, even their tokens. */
export const isScreenOfAnotherCustomer = (routeKey = ''): boolean =>
  owners.has(routeKey) && owners.get(routeKey) !== useRawUserStore.getState().user.id;
