import { useState } from 'react';

import type { CtaCardData, CtaLink, FomoCardConfig } from '@/stores/appointments';

import { useCommsHomepageTracking } from './useCommsHomepageTracking';

interface IEntryPoints {
  /** For what a card's own `disabledConfig` leaves out. */
  fallback?: FomoCardConfig;
  stateViewed: string;
  entryPoint: string;
  runLink: (link?: CtaLink) => void;
}

/** The cards that lead on from the consult tab, and the pop-up that tells why one doesn't yet. */
export function useEntryPoints({ fallback, stateViewed, entryPoint, runLink }: IEntryPoints) {
  const tracking = useCommsHomepageTracking();
  const reportOfType = new Map([
    ['DA', tracking.onCommsDAClicked],
    ['FORM', tracking.onCommsFormClicked],
    ['CONSULT_TRACKER', tracking.onCommsConsultTrackerClicked],
    ['PAST_PRESCRIPTIONS', tracking.onCommsPastPrescriptionsClicked],
  ]);
  // Its texts stay when it closes: the pop-up draws nothing without a title, not even the modal that has to go.
  const [popUp, setPopUp] = useState<{ isOpen: boolean; type: string; config?: FomoCardConfig }>({
    isOpen: false,
    type: '',
  });

  function onCTACardClick({ link, disabled, disabledConfig, type }: CtaCardData): void {
    reportOfType.get(type)?.({ disabled, stateViewed, entryPoint });
    if (!disabled) return runLink(link);

    const config = { ...fallback, ...disabledConfig };
    if (!config.title) return;
    setPopUp({ isOpen: true, type, config });
    tracking.onCommsPopUpViewed({ type, stateViewed });
  }

  function onCloseCommsFomoModal(): void {
    if (!popUp.isOpen) return;
    setPopUp({ ...popUp, isOpen: false });
    tracking.onCommsPopUpClosed({ type: popUp.type, stateViewed });
  }

  function fomoCardPrimaryCTAClicked({ link }: { link: CtaLink }): void {
    if (!popUp.isOpen) return;
    setPopUp({ ...popUp, isOpen: false });
    tracking.onCommsPopUpCTAClicked({ type: popUp.type, stateViewed });
    runLink(link);
  }

  return [
    { showCommsFomoModal: popUp.isOpen, fomoModalConfig: popUp.config ?? fallback },
    {
      onCTACardClick,
      onCloseCommsFomoModal,
      fomoCardPrimaryCTAClicked,
      fomoCardSecondaryCTAClicked: onCloseCommsFomoModal,
    },
  ] as const;
}
