import { isEmptyObject } from 'es-toolkit';
import { useState } from 'react';

import { text } from '@/core/shape';
import type { IConsultCallout } from '@/shared/appointments/ConsultCallout';
import { ConsultCard } from '@/shared/appointments/ConsultCard';
import { PrescriptionPreview } from '@/shared/appointments/PrescriptionPreview';

export interface IViewPrescriptionProps {
  state?: {
    title?: string;
    buttonLabel?: string;
    callout?: IConsultCallout;
    /** Both as the back end sent them; the preview reads them. */
    prescriptionData?: Readonly<Record<string, unknown>>;
    prescriptionPreviewConfig?: Readonly<Record<string, unknown>>;
  };
  actions?: {
    onDownloadClick?: () => void;
    onAppointmentCardClick?: (pressed: { buttonLabel: string; referenceNo?: string }) => void;
  };
}

/** The cart's card for a customer who holds a prescription. */
export function ViewPrescription({ state = {}, actions = {} }: IViewPrescriptionProps) {
  const { title = 'You have <b>prescription</b> for your cart item', buttonLabel = 'View', callout } = state;
  const [showModal, setShowModal] = useState(false);

  function onPress(): void {
    actions.onAppointmentCardClick?.({ buttonLabel, referenceNo: text(state.prescriptionData?.referenceNo) });
    setShowModal(true);
  }

  return (
    <>
      <ConsultCard
        title={title}
        buttonLabel={buttonLabel}
        callout={isEmptyObject(callout) ? undefined : callout}
        onPress={onPress}
      />
      <PrescriptionPreview
        state={{ ...state.prescriptionData, ...state.prescriptionPreviewConfig, showModal, showCartFooter: false }}
        actions={{
          onClosePreviewClicked: () => setShowModal(false),
          onDownloadPrescriptionClicked: actions.onDownloadClick,
        }}
      />
    </>
  );
}
