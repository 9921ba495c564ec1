/*
 * Leads to the photo upload for the customer's next appointment. The outer component asks for a
 * login and holds back `Lookup` until there is one; `Lookup` asks for the appointment, and
 * `uploadExit` turns the answer into the next screen. A failure shows a retry instead.
 */
import { useEffect, useState } from 'react';

import { SCREENS } from '@/core/navigation/screenNames';
import { LoadFailure } from '@/lumo/src/components/common/LoadFailure';
import { useExit } from '@/navigation/hooks';
import { useGuestLogin } from '@/shared/onboarding/useGuestLogin';
import { useFutureAppointments } from '@/stores/appointments';

import { useVisitor } from '../useVisitor';
import { uploadExit } from './uploadExit';
import { UploadImageAppShell } from './UploadImageAppShell';
import { useConsult } from './useConsult';

const loginParams = {
  signUpNavigationRoute: SCREENS.UPLOAD_IMAGE_INTERSTITIAL,
  loginNavigationRoute: SCREENS.UPLOAD_IMAGE_INTERSTITIAL,
};

/** Where a link that asks for photos leads: to the upload for the customer's next appointment, whichever it names. */
export function UploadImageInterstitial() {
  useGuestLogin({ loginParams });
  const { isLoggedIn } = useVisitor();
  const [attempt, setAttempt] = useState(0);
  // A retry raises the key, which mounts `Lookup` anew: its outcome is empty again and its effect
  // asks once more.
  return isLoggedIn ? <Lookup key={attempt} onRetry={() => setAttempt(attempt + 1)} /> : <UploadImageAppShell />;
}

function Lookup({ onRetry }: { onRetry: () => void }) {
  const visitor = useVisitor();
  const [{ futureAppointmentData: appointment }, { checkFutureAppointments }] = useFutureAppointments();
  // What it finds out of the consultation has the screen decide anew.
  useConsult();
  const [outcome, setOutcome] = useState<'answered' | 'failed'>();
  useEffect(() => {
    void checkFutureAppointments().then(({ kind }) => setOutcome(kind));
  }, [checkFutureAppointments]);
  // Only an answer to this mount's own request counts; after a failure `isAnswered` stays false
  // and the screen doesn't leave.
  useExit(uploadExit({ visitor, isAnswered: outcome === 'answered', appointment }));

  if (outcome !== 'failed') return <UploadImageAppShell />;
  return <LoadFailure title="We could not look up your appointment" onRetry={onRetry} />;
}
