import { lazyWidget } from '@/widgets/lazyWidget';
import type { IWidgetTable } from '@/widgets/widgetTable';

/** What a report is made of. */
export const reportWidgets: IWidgetTable = {
  DIAGNOSIS_CARDS: lazyWidget(() =>
    import('./report-widgets/DiagnosisCards').then(({ DiagnosisCards }) => DiagnosisCards),
  ),
  DIAGNOSIS_PROGRESSION: lazyWidget(() =>
    import('./report-widgets/DiagnosisProgression').then(({ DiagnosisProgression }) => DiagnosisProgression),
  ),
  GREETING: lazyWidget(() => import('./report-widgets/ReportGreeting').then(({ ReportGreeting }) => ReportGreeting)),
  TREATMENT_RECOMMENDATIONS: lazyWidget(() =>
    import('./report-widgets/TreatmentRecommendations').then(
      ({ TreatmentRecommendations }) => TreatmentRecommendations,
    ),
  ),
};

export const widgets: IWidgetTable = {
  ...reportWidgets,
  CONFIRM_DIAGNOSIS: lazyWidget(() =>
    import('./diagnosis/ConfirmDiagnosisWrapper').then(({ ConfirmDiagnosisWrapper }) => ConfirmDiagnosisWrapper),
  ),
};
