import type { ReactNode } from 'react';

import { useAppActions } from '@/actions';
import { ActionsProvider } from '@/core/actions';

/** Everything below can ask the app to do something by name. */
export function ActionsHooks({ children }: { children?: ReactNode }) {
  return <ActionsProvider actions={useAppActions()}>{children}</ActionsProvider>;
}
