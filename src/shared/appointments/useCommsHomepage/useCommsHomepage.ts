import { useEventSwitch } from '@/actions';
import { appointmentFacts, appointmentStateOf } from '@/shared/appointments/ActionCards';
import { uiConfigData } from '@/shared/appointments/GenericAppointmentBottomSheet';
import {
  type ActionCardData,
  APPOINTMENT_DETAILS_CONSTANTS,
  type CtaLink,
  type FomoCardConfig,
} from '@/stores/appointments';

import { useAppointmentChanges } from './useAppointmentChanges';
import { useCommsHomepageTracking } from './useCommsHomepageTracking';
import { stateViewedOf, useConsultContent } from './useConsultContent';
import { useCtaLink } from './useCtaLink';
import { useEntryPoints } from './useEntryPoints';

interface ICommsHomepageOptions {
  /** Of the content to ask for. */
  version?: string;
  /** The name of the page's screen, for the addresses that its cards open. */
  source?: string;
}

/** Without a title there would be no dialog, and so no way to cancel. */
const CANCEL_TEXTS: FomoCardConfig = {
  title: 'Cancel this appointment?',
  subtitle: 'Your slot will be given to somebody else.',
  primaryCTAText: 'Keep Appointment',
  secondaryCTAText: 'Yes, Cancel',
};

/** All that a page with appointment cards shows and does: the consult tab, and the day's page of the habits. */
export function useCommsHomepage({ version, source }: ICommsHomepageOptions = {}) {
  const { onEventSwitch } = useEventSwitch();
  const tracking = useCommsHomepageTracking();
  const runLink = useCtaLink(source);
  const { daConfig, retry, ...content } = useConsultContent(version);

  const [changes, changeActions] = useAppointmentChanges();
  const [popUp, entryActions] = useEntryPoints({
    fallback: daConfig.fomoModalConfig,
    stateViewed: stateViewedOf(content.userContent),
    entryPoint: source ?? 'Consult',
    runLink,
  });

  function onCTAClick(type: string, link: CtaLink | undefined, card: ActionCardData): void {
    if (type === APPOINTMENT_DETAILS_CONSTANTS.RESCHEDULE && link?.openModal !== false) {
      changeActions.handleShowRescheduleModal(card);
    } else {
      if (type === APPOINTMENT_DETAILS_CONSTANTS.IMAGE_UPLOAD) void onEventSwitch('REQUEST_CAMERA_PERMISSION');
      runLink(link);
    }
    tracking.onCommsCardCTAClicked({ type, appointmentState: appointmentStateOf(card), ...appointmentFacts(card) });
  }

  const state = {
    ...content,
    cancelCardData: daConfig.cancelCardData?.title ? daConfig.cancelCardData : CANCEL_TEXTS,
    rescheduleModalData: { ...uiConfigData, ...daConfig.rescheduleModalData },
    ...changes,
    ...popUp,
  };
  return [state, { ...changeActions, ...entryActions, onCTAClick, onRetry: retry }] as const;
}
