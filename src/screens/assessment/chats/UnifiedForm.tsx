/*
 * Passes the route's parameters to useUnifiedForm and spreads the result into ChatFrame.
 */
import type { IScreenProps } from '@/navigation/routeTable';

import { ChatFrame } from './ChatFrame';
import { useUnifiedForm } from './useUnifiedForm';

export function UnifiedForm({ route }: IScreenProps) {
  return <ChatFrame {...useUnifiedForm(route.params)} />;
}
