import { useEffect, useEffectEvent, useRef, useState } from 'react';

import {
  GET_SLOTS,
  OTHER,
  useDaConfig,
  useFutureAppointments,
  useGenericAppointmentBottomSheet,
} from '@/stores/appointments';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import { useReportCards } from '../cards/useReportCards';
import { fetchReport, type IReport } from './reportRequest';
import { useReportTracking } from './useReportTracking';

interface IReportState {
  status: 'loading' | 'failed' | 'ready';
  reportData: IReport;
}

const LOADING: IReportState = { status: 'loading', reportData: {} };

/** One visit to the report of one form. It also warms the stores that a consultation would need next. */
export function useReport({ formId = 'notForm', reportVersion }: { formId?: string; reportVersion: string }) {
  const [{ status, reportData }, setReport] = useState(LOADING);
  const isAsking = useRef(false);
  const { reportPageEventEmitter } = useReportTracking();
  const [, { fetchDAConfig }] = useDaConfig();
  const [{ futureAppointmentData }, { checkFutureAppointments }] = useFutureAppointments();
  const [bookAppointmentModalState, bookAppointmentModalActions] = useGenericAppointmentBottomSheet({
    fetchSlotsUsing: GET_SLOTS,
    rxCategories: [reportData.rxCategory ?? 'is_hc'],
    fromScreen: OTHER,
    genericRefetchCallback: checkFutureAppointments,
    genericShouldRefetch: true,
    genericAppointmentBookedEvent: () => reportPageEventEmitter(EVENT_MAP.SA_APPOINTMENT_BOOKED),
    genericAppointmentSubmitEvent: () => reportPageEventEmitter(EVENT_MAP.SA_APPOINTMENT_SUBMITTED),
  });
  const [cardState, cardActions] = useReportCards({
    reportData,
    appointment: futureAppointmentData,
    onBook: bookAppointmentModalActions.onToggleBottomSheet,
    onUploaded: checkFutureAppointments,
  });

  function take(found: IReport): void {
    // An empty page would leave nothing to press.
    setReport({ status: found.pageData?.widgets?.length ? 'ready' : 'failed', reportData: found });
    bookAppointmentModalActions.onRxCategoryChange(found.rxCategory);
    // The event's properties are read from there.
    analytics.push({ reportdata: found });
    reportPageEventEmitter(EVENT_MAP.SA_REPORT_SEEN);
  }

  function fail(): void {
    setReport({ status: 'failed', reportData: {} });
  }

  function ask(): void {
    if (isAsking.current) return;
    isAsking.current = true;
    void fetchReport({ formId, reportVersion })
      .then(take, fail)
      .finally(() => void (isAsking.current = false));
  }

  const loadUploadData = useEffectEvent(
    () => void cardState.imageUploadComponentActions.getImageUploadData({ source: '', category: '' }),
  );
  const appointmentCategory = futureAppointmentData?.category ?? 'Hair';
  useEffect(() => loadUploadData(), [appointmentCategory]);

  const open = useEffectEvent(() => {
    ask();
    void fetchDAConfig();
    void checkFutureAppointments();
  });
  useEffect(() => open(), []);

  function onRetry(): void {
    setReport(LOADING);
    ask();
  }

  const state = {
    ...cardState,
    reportData,
    isReportDataLoading: status === 'loading',
    hasFailed: status === 'failed',
    bookAppointmentModalState,
    bookAppointmentModalActions,
  };
  return [state, { ...cardActions, onRetry }] as const;
}
