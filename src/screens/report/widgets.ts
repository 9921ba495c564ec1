import { lazyWidget } from '@/widgets/lazyWidget';
import type { IWidgetTable } from '@/widgets/widgetTable';

const ConfirmDiagnosis = lazyWidget(() =>
  import('./diagnosis/ConfirmDiagnosisWrapper').then(({ ConfirmDiagnosisWrapper }) => ConfirmDiagnosisWrapper),
);

export const widgets: IWidgetTable = {
  CONFIRM_DIAGNOSIS: ConfirmDiagnosis,
};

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

export const commonWidgets: IWidgetTable = { ...reportWidgets, CONFIRM_DIAGNOSIS: ConfirmDiagnosis };
