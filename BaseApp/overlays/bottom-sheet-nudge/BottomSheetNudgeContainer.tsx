/*
 * Connects the nudge store to the sheet: it parses the stored record, renders nothing without a
 * usable one, and passes on the handlers for actions and dismissal.
 */
import isEmpty from 'es-toolkit/compat/isEmpty';

import { useAppActions } from '@/actions';
import { useBottomSheetModalNudgeStore } from '@/stores/overlays';
import { nudge } from '@/stores/overlays/nudgeShape';

import { BottomSheetNudge } from './BottomSheetNudge';

/** An offer of the back end that rises over whatever screen is open. */
export function BottomSheetNudgeContainer() {
  const { bottomSheetNudgeData, resetBottomSheetNudge } = useBottomSheetModalNudgeStore();
  const { handleAppActionsAsync } = useAppActions();
  const data = nudge(bottomSheetNudgeData);
  // An empty raw record shows nothing, whatever `nudge` makes of it.
  if (!data || isEmpty(bottomSheetNudgeData)) return null;
  return <BottomSheetNudge data={data} onCtaClick={handleAppActionsAsync} onDismiss={resetBottomSheetNudge} />;
}
