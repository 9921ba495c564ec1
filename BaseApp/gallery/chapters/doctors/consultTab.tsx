/*
 * Builds the gallery chapter for the consult tab: a live appointment tracker and a set of trust
 * markers drawn from a fixed list. The tracker sample checks the session first and mounts the
 * hook-driven part just for a logged-in user. That hook's state then feeds both the tracker and
 * the bottom sheet.
 */
import { iconUrl } from '@/config/origins';
import Typography from '@/lumo/src/components/common/Typography';
import { useRawUserStore } from '@/session/user';
import { GenericAppointmentBottomSheet } from '@/shared/appointments/GenericAppointmentBottomSheet';
import { ProgressTrackerContainer } from '@/shared/appointments/ProgressTrackerContainer';
import { useCommsHomepage } from '@/shared/appointments/useCommsHomepage';
import { TrustMarkersV2 } from '@/shared/assessment/TrustMarkersV2';

import type { IChapter } from '../../types';

function OwnTracker() {
  // One hook call serves both children, so a press in the tracker can open the sheet beside it.
  // Calling the hook once in each would split that state.
  const [{ pressedCardKey, showEditModal, showCancelCard, cancelCardData, bsState, rescheduleModalData }, actions] =
    useCommsHomepage();
  return (
    <>
      <ProgressTrackerContainer
        url="consult/progress-tracker"
        dynamicState={{ pressedCardKey, showEditModal, showCancelCard, cancelCardData }}
        actions={actions}
      />
      {bsState.isBottomSheetVisible && (
        <GenericAppointmentBottomSheet
          state={{ ...bsState, uiConfig: rescheduleModalData }}
          actions={actions.bsActions}
        />
      )}
    </>
  );
}

function Tracker() {
  const isLoggedIn = useRawUserStore(({ user }) => user.isLoggedIn);
  // The hook sits in a child component because hooks can't be called conditionally. While logged
  // out, OwnTracker isn't mounted and useCommsHomepage doesn't run.
  if (isLoggedIn) return <OwnTracker />;
  return (
    <Typography variant="body-base-regular">It shows the orders and appointments of whoever is logged in.</Typography>
  );
}

const MARKERS = [
  { mobileImg: iconUrl('prescription'), label: 'Registered doctors' },
  { mobileImg: iconUrl('arrived'), label: 'Free follow-ups' },
];

const Markers = () => <TrustMarkersV2 state={{ cards: MARKERS }} hasPropPassedFromComponent />;

export const consultTab: IChapter = {
  title: 'Consult tab',
  samples: [
    { title: 'ProgressTrackerContainer', Component: Tracker },
    { title: 'TrustMarkersV2', Component: Markers },
  ],
};
