import { useCoreContext } from '@/core/coreContext';
import { pathTo } from '@/core/navigation/pathTo';

import { SO_ROUTES } from '../shell/routeNames';
import { useActions } from '../shell/useActions';

/** Runs a step for a logged-in customer. A guest logs in instead, and is on that question afterwards. */
export function useLoginDetour() {
  const isLoggedIn = Boolean(useCoreContext().user.id);
  const { genericActionHandler } = useActions();
  return (questionId: string | number, step: () => void): void => {
    if (isLoggedIn) step();
    else genericActionHandler({ actionName: 'APP_AUTH_NAV', params: pathTo(SO_ROUTES.QUESTIONS, { id: questionId }) });
  };
}
