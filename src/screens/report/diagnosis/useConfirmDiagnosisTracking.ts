/*
 * Builds the three analytics senders for a diagnosis card and its bottom sheet. `page` is spread
 * last, so it wins over a `page` that the record itself carries.
 */
import { EVENT_MAP, triggerAnalyticsEvents } from '@/utils/analytics';

export function useConfirmDiagnosisTracking({ screen: page = 'Home' }: { screen?: string }) {
  return {
    triggerCardViewedEvent: (record: object) =>
      triggerAnalyticsEvents(EVENT_MAP.DIAGNOSIS_CARD_VIEWED, { ...record, page }),
    triggerCardClickedEvent: (record: object) =>
      triggerAnalyticsEvents(EVENT_MAP.DIAGNOSIS_CARD_CLICKED, { ...record, page }),
    triggerBottomSheetCTAClickedEvent: (record: object) =>
      triggerAnalyticsEvents(EVENT_MAP.DIAGNOSIS_BOTTOM_SHEET_CLICKED, { ...record, page }),
  };
}
