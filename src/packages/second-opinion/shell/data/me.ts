/*
 * Asks so/me for what the current user may do and prefers. The reply goes through the `me` shape
 * and `required`, so a misfit rejects the query and shows as `isError`.
 */
import { useQuery } from '@tanstack/react-query';

import { useCoreContext } from '@/core/coreContext';
import { filledText, flag, needed, openRecord, record, type Shaped } from '@/core/shape';

import { getSO, required } from './soClient';

const permissions = openRecord({ questions: record({ post: flag }) });
export type SOPermissions = Shaped<typeof permissions>;

export const me = record({
  permissions: needed(permissions),
  preferences: openRecord({ language: filledText, category: filledText }),
});

export function useFetchPermissionAndPreferences(skip: boolean) {
  const { user } = useCoreContext();
  const { data, isError, refetch } = useQuery({
    queryKey: ['so', 'me', user.id],
    queryFn: async () => required(me((await getSO('so/me')).data)),
    enabled: !skip,
    gcTime: 0,
  });
  return { permissions: data?.permissions, preferences: data?.preferences, isError, refetch };
}
