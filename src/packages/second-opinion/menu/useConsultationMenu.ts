/*
 * Supplies the consultation menu with its options and acts on the one pressed. An option either
 * ends the session, downloads the prescription or follows its own call to action. Ending runs as a
 * submission: the menu counts as loading while it runs and after it succeeds, until onBack has
 * closed the screen, so the options can't be pressed again meanwhile.
 */
import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';

import { endSession } from '../consultation/ending/endSession';
import { useAfterDelay } from '../consultation/useAfterDelay';
import { SO_EVENT_NAMES } from '../shell/analytics/eventNames';
import { trackEvent } from '../shell/analytics/useAnalytics';
import type { Id } from '../shell/data/consultation';
import { type ConsultationMenuOption, getConsultationMenuOptions } from '../shell/data/consultationMenu';
import { useSubmission } from '../shell/data/useSubmission';
import { useConsultationStore } from '../shell/stores/useConsultationStore';
import { GO_BACK_CTA, useActionsWhileFocused } from '../shell/useActions';
import { downloadImage, downloadPdf } from '../summary/downloads';

/**
 * The PDF wins if both addresses are there; with neither, or without prescription data, nothing
 * happens.
 */
function onDownloadPrescriptionPress({ prescriptionData = {} }: ConsultationMenuOption): void {
  const { prescriptionPdfUrl, prescriptionUrl } = prescriptionData;
  if (prescriptionPdfUrl) downloadPdf(prescriptionPdfUrl);
  else if (prescriptionUrl) downloadImage(prescriptionUrl);
}

export function useConsultationMenu({ source, ...route }: { consultationId?: Id; source?: string }) {
  const { genericCtaHandler } = useActionsWhileFocused();
  // The record may become another consultation's while the menu lies under that one's screen.
  const [openedOn] = useState(() => useConsultationStore.getState().consultationData.consultationId);
  // The route's id comes first, then the one the store held when the menu opened. With neither,
  // the empty string keeps the query from running.
  const consultationId = route.consultationId ?? openedOn ?? '';

  const { data, isLoading, isError, refetch } = useQuery({
    queryKey: ['so', 'menu', consultationId, source],
    queryFn: () => getConsultationMenuOptions(consultationId, source),
    enabled: consultationId !== '',
    gcTime: 0,
  });

  const onBack = () => genericCtaHandler(GO_BACK_CTA);
  const [ending, { onSubmit: onEndSessionPress }] = useSubmission(endSession);
  // Goes back once the end has succeeded.
  useAfterDelay(0, onBack, ending.isSuccess);

  const handleOptionPress = (option: ConsultationMenuOption) => () => {
    // Tracked for each press, before the option is acted on; an option without a cta adds nothing
    // to the event.
    trackEvent(SO_EVENT_NAMES.CONSULTATION_MENU_ITEM_PRESSED, { consultationId, ...option.cta });
    // The type is tested before the cta, so these two kinds are handled here even if they carry a
    // cta as well.
    if (option.type === 'end_session') onEndSessionPress(consultationId);
    else if (option.type === 'download_prescription') onDownloadPrescriptionPress(option);
    else if (option.cta) genericCtaHandler(option.cta);
  };

  return {
    consultationMenu: data?.data,
    hasFailed: isError,
    retry: () => void refetch(),
    isLoading: isLoading || ending.isLoading || ending.isSuccess,
    handleOptionPress,
    onBack,
  };
}
