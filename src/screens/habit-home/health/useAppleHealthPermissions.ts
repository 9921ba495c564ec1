import { useNavigation } from '@react-navigation/native';

import { toast } from '@/core/toast';
import { useGoBack } from '@/navigation/hooks';
import { healthService, useHealthSetup } from '@/platform/health-sync';
import { watchCustomer } from '@/session/customer';
import { useOneAtATime } from '@/utils/useOneAtATime';

import { usePermissionPage } from './permissionPage';
import { reportHealthFailure, syncSteps } from './syncSteps';

const REFUSED = 'Please allow us to read your steps in Apple Health.';
const FAILED = 'We couldn’t connect your steps. Please try again.';

/** Resolves to what the customer has to be told, or to nothing when all went well. */
async function connectSteps(patientId: string | null, isSameCustomer: () => boolean): Promise<string | undefined> {
  try {
    if (!(await healthService.requestPermissions('steps'))) return REFUSED;
  } catch (error) {
    reportHealthFailure(error, 'permissions');
    return FAILED;
  }
  if (!patientId || !isSameCustomer()) return FAILED;
  return (await syncSteps(patientId, useHealthSetup.getState())) ? undefined : FAILED;
}

export function useAppleHealthPermissions() {
  const isRookConfigurationReady = useHealthSetup(({ isConfigured }) => isConfigured);
  const { pageData, isLoading, tryAgain } = usePermissionPage({ disabled: !isRookConfigurationReady });
  const { isBusy: isConnecting, attempt } = useOneAtATime();
  const navigation = useNavigation();
  const goBack = useGoBack();
  const currentUserID = pageData?.patientId ?? null;

  async function connect(): Promise<void> {
    const isSameCustomer = watchCustomer();
    const failure = await connectSteps(currentUserID, isSameCustomer);
    if (!isSameCustomer()) return;
    if (failure) return toast('warning', failure);
    toast('success', 'Your steps are connected.');
    // The customer may have gone back meanwhile.
    if (navigation.isFocused()) goBack();
  }

  return [
    { pageData, currentUserID, isLoading, isRookConfigurationReady, isConnecting },
    { handleCTA: () => attempt(connect), tryAgain },
  ] as const;
}
