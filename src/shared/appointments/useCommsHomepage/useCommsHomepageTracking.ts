import { analytics, EVENT_MAP } from '@/utils/analytics';

interface IAppointmentReport {
  type?: string;
  appointmentState?: string;
  categoryTitle?: string;
  appointmentReference?: string;
  imageUploaded?: boolean | '';
  basicDetailsUpdated?: boolean | '';
  source?: string;
  appointmentType?: string;
  mode?: string;
}

interface ISectionReport {
  stateViewed: string;
  futureAppointment: boolean;
  pendingAppointment: boolean;
  rxExists: boolean;
}

interface IEntryReport {
  disabled: boolean;
  stateViewed: string;
  entryPoint: string;
}

interface IPopUpReport {
  type: string;
  stateViewed: string;
}

const REPORTS = {
  onCommsSectionViewed: (it: ISectionReport) => analytics.trigger(EVENT_MAP.COMMS_CONSULT_SECTION_VIEWED, it),

  onCommsConsultStateCard: (it: IAppointmentReport) => analytics.trigger(EVENT_MAP.COMMS_CONSULT_STATE_CARD, it),
  onCommsCardCTAClicked: (it: IAppointmentReport) => analytics.trigger(EVENT_MAP.COMMS_CONSULT_CARD_CTA_CLICKED, it),
  onCommsEditApptClicked: (it: IAppointmentReport) => analytics.trigger(EVENT_MAP.COMMS_EDIT_APPT_CLICKED, it),
  onCommsEditApptActionClicked: (it: IAppointmentReport & { action: string }) =>
    analytics.trigger(EVENT_MAP.COMMS_EDIT_APPT_ACTION_CLICKED, it),
  onCommsRescheduleConfirmed: (it: IAppointmentReport) => analytics.trigger(EVENT_MAP.COMMS_RESCHEDULE_CONFIRMED, it),

  onCommsDAClicked: (it: IEntryReport) => analytics.trigger(EVENT_MAP.COMMS_DA_CLICKED, it),
  onCommsFormClicked: (it: IEntryReport) => analytics.trigger(EVENT_MAP.COMMS_FORM_CLICKED, it),
  onCommsConsultTrackerClicked: (it: IEntryReport) => analytics.trigger(EVENT_MAP.COMMS_CONSULT_TRACKER_CLICKED, it),
  onCommsPastPrescriptionsClicked: (it: IEntryReport) =>
    analytics.trigger(EVENT_MAP.COMMS_PAST_PRESCRIPTIONS_CLICKED, it),

  onCommsPopUpViewed: (it: IPopUpReport) => analytics.trigger(EVENT_MAP.COMMS_POP_UP_VIEWED, it),
  onCommsPopUpCTAClicked: (it: IPopUpReport) => analytics.trigger(EVENT_MAP.COMMS_POP_UP_CTA_CLICKED, it),
  onCommsPopUpClosed: (it: IPopUpReport) => analytics.trigger(EVENT_MAP.COMMS_POP_UP_CLOSED, it),
};

export const useCommsHomepageTracking = (): typeof REPORTS => REPORTS;
