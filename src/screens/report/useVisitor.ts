import { useRawUserStore } from '@/session/user';

export interface IVisitor {
  /** False while the stored login is being read. */
  isKnown: boolean;
  isLoggedIn: boolean;
  userId: string;
}

/** Who has come to a screen that links can open. */
export function useVisitor(): IVisitor {
  const isKnown = useRawUserStore(({ isUserHydration, user }) => !isUserHydration || user.isLoggedIn);
  const isLoggedIn = useRawUserStore(({ user }) => user.isLoggedIn);
  const userId = useRawUserStore(({ user }) => String(user.id ?? ''));
  return { isKnown, isLoggedIn, userId };
}
