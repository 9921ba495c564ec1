import { isEmptyObject } from 'es-toolkit';
import { useEffect } from 'react';

import { useCoreContext } from '@/core/coreContext';
import { useUserPreferenceStore } from '@/core/userPreferences';
import { whenCustomerLeaves } from '@/session/customer';

import { useFetchConfig } from './data/config';
import { useFetchPermissionAndPreferences } from './data/me';
import { emptyIdMaps, useIdMapsBoot } from './stores/idMaps';
import { useConsultationStore } from './stores/useConsultationStore';
import { getConfig, useDynamicConfigStore } from './stores/useDynamicConfigStore';
import { usePermissionsStore } from './stores/usePermissionsStore';
import { useQuestionFiltersStore } from './stores/useQuestionFiltersStore';

function emptyStores(): void {
  emptyIdMaps();
  usePermissionsStore.setState(usePermissionsStore.getInitialState(), true);
  useQuestionFiltersStore.setState({ filters: {} });
  useConsultationStore.getState().resetConsultationData();
}

const isFilled = (record: object | undefined) => record !== undefined && !isEmptyObject(record);

/** Fetches what every screen of the package needs, as far as the stores don't hold it. */
export function useHydrate() {
  const userId = useCoreContext().user.id;
  const dynamicConfig = useDynamicConfigStore(getConfig);
  const permissions = usePermissionsStore((state) => state.permissions);
  const areOwnPermissions = usePermissionsStore((state) => state.userId === userId);
  const [config, { refetch: refetchConfig }] = useFetchConfig(isFilled(dynamicConfig));
  const me = useFetchPermissionAndPreferences(areOwnPermissions && isFilled(permissions));
  const areIdMapsLoaded = useIdMapsBoot(userId);

  // The stores outlive this screen, and so does the listener. It is added only once.
  useEffect(() => void whenCustomerLeaves(emptyStores), []);

  useEffect(() => {
    const store = useDynamicConfigStore.getState();
    if (config.data && !store.dynamicConfig) store.setDynamicConfig(config.data);
  }, [config.data]);

  useEffect(() => {
    const store = usePermissionsStore.getState();
    if (!me.permissions || store.userId === userId) return;
    store.setPermissions(me.permissions, userId);
    const { userPreference, setUserSOPreference } = useUserPreferenceStore.getState();
    if (me.preferences && !isFilled(userPreference.so)) setUserSOPreference(me.preferences);
  }, [me.permissions, me.preferences, userId]);

  return {
    permissions,
    dynamicConfig,
    isReady: Boolean(dynamicConfig && permissions && areIdMapsLoaded),
    hasFailed: (!dynamicConfig && config.isError) || (!permissions && me.isError),
    retry: (): void => {
      if (!dynamicConfig) void refetchConfig();
      if (!permissions) void me.refetch();
    },
  };
}
