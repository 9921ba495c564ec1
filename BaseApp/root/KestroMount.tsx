/*
 * Passes the app's own state down through the core context: the raw user, the cart item being
 * updated, a handler for generic actions and the base for links. Both stores are read by selector,
 * so other changes in them cause no render here.
 */
import { type ReactNode, useMemo } from 'react';

import { useGenericActions } from '@/actions';
import { BRAND_CONFIG } from '@/config/brand';
import { CoreContextProvider } from '@/core/coreContext';
import { useRawUserStore } from '@/session/user';
import { useCartStore } from '@/stores/cart';

/** Tells the consultation package whom it serves, and runs what it asks for. */
export function KestroMount({ children }: { children?: ReactNode }) {
  const { handleGenericAction } = useGenericActions();
  const user = useRawUserStore((state) => state.user);
  const itemBeingUpdated = useCartStore((state) => state.itemBeingUpdated);
  // A fresh object on each render would look like a changed cart to whatever compares it by
  // identity.
  const cart = useMemo(() => ({ itemBeingUpdated }), [itemBeingUpdated]);
  return (
    <CoreContextProvider
      genericAction={handleGenericAction}
      user={user}
      cart={cart}
      parentAppBaseLink={BRAND_CONFIG.BRANCH_ROOT_URL}
    >
      {children}
    </CoreContextProvider>
  );
}
