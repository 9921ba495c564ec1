import { useEffect, useEffectEvent, useState } from 'react';
import { LayoutAnimation } from 'react-native';

import type { DiagnosisAnalyticsData, ProvisionalDiagnosisCardData } from './shape';
import { DOCTOR_APPOINTMENT, type PressedStep } from './useConfirmDiagnosisSheetNavigation';

export interface IDiagnosisActions {
  handleCtaPress?: (step: PressedStep, next: () => void) => void;
  onCardVisible?: (record: object) => void;
  onCardPress?: (record: DiagnosisAnalyticsData) => void;
  onConfirmDiagnosis?: () => void;
}

/** Presses that follow each other within this time count as one. */
const BURST = 500;
const CLOSED = { isOpen: false, index: 0 };
const SCALING = { type: 'easeInEaseOut', property: 'scaleXY', duration: 200 } as const;

const transitionAnimation = () =>
  LayoutAnimation.configureNext({ duration: 500, create: SCALING, update: SCALING, delete: SCALING });

/** A card's sheet: which of its steps shows, and what a press on the card or on the step's button does. */
export function useDiagnosisSheet(
  { modalContents: steps, analyticsData }: ProvisionalDiagnosisCardData,
  actions: IDiagnosisActions,
) {
  const [sheet, setSheet] = useState(CLOSED);
  const [waitingPresses, setWaitingPresses] = useState(0);
  // The page may come anew with fewer steps while the sheet is open.
  const index = Math.min(sheet.index, steps.length - 1);
  const step = steps[index] ?? {};

  const takePress = useEffectEvent(() => {
    setWaitingPresses(0);
    if (!sheet.isOpen) {
      setSheet({ isOpen: true, index: 0 });
      actions.onCardPress?.(analyticsData);
      return;
    }
    const isLast = index === steps.length - 1;
    // Modals take turns: the booking sheet would wait for this one.
    if (isLast || step.cta?.actionParams?.actionName === DOCTOR_APPOINTMENT) setSheet(CLOSED);
    actions.handleCtaPress?.({ ...step, analyticsData }, () => {
      if (isLast) return;
      transitionAnimation();
      setSheet({ isOpen: true, index: index + 1 });
    });
  });
  useEffect(() => {
    if (waitingPresses === 0) return undefined;
    const timer = setTimeout(() => takePress(), BURST);
    return () => clearTimeout(timer);
  }, [waitingPresses]);

  function close(): void {
    // A press that still waits would open the sheet again.
    setWaitingPresses(0);
    setSheet(CLOSED);
    if (sheet.index > 0) actions.onConfirmDiagnosis?.();
  }

  return { isOpen: sheet.isOpen, step, press: () => setWaitingPresses((presses) => presses + 1), close };
}
