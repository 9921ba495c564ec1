import { createContext, type ReactNode, use, useMemo } from 'react';

/** What the app tells the consultation package, which knows nothing else of it. */
export interface ICoreContext {
  genericAction: (action: { actionName: string; params?: Readonly<Record<string, unknown>> }) => void;
  /** A guest has no id. */
  user: Readonly<Record<string, unknown>> & { id: string };
  cart: { itemBeingUpdated: string | null };
  /** What the brand's links at the link service begin with. */
  parentAppBaseLink: string;
}

const CoreContext = createContext<ICoreContext | null>(null);

export function CoreContextProvider({
  genericAction,
  user,
  cart,
  parentAppBaseLink,
  children,
}: ICoreContext & { children?: ReactNode }) {
  // By hand: readers may rely on it changing only when one of the four does.
  const value = useMemo(
    () => ({ genericAction, user, cart, parentAppBaseLink }),
    [genericAction, user, cart, parentAppBaseLink],
  );
  return <CoreContext value={value}>{children}</CoreContext>;
}

export function useCoreContext(): ICoreContext {
  const context = use(CoreContext);
  if (!context) throw new Error('useCoreContext must be used within a CoreContextProvider');
  return context;
}
