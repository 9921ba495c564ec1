import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { record, text } from '@/core/shape';
import { LoadFailure } from '@/lumo/src/components/common/LoadFailure';
import type { IScreenProps } from '@/navigation/routeTable';

import { useTreatmentRecommendationsStore } from '../report-widgets/useTreatmentRecommendationsStore';
import { NewSelfAssessmentReportScreen } from './NewSelfAssessmentReportScreen';
import { ReportAppShell } from './ReportAppShell';
import { footerDataOf } from './reportSections';
import { useReport } from './useReport';

export const reportParams = record({ formId: text });

/** What a self-assessment has found. Another form starts the screen afresh. */
export function ReportPage({ route }: IScreenProps) {
  const formId = reportParams(route.params)?.formId ?? '';
  return <Report key={formId} formId={formId} />;
}

function Report({ formId }: { formId: string }) {
  const [{ reportData, isReportDataLoading, hasFailed }, { onRetry }] = useReport({ formId, reportVersion: 'v3' });

  // A report without a plan has no widget that would put away the plan of the one before.
  const footerData = footerDataOf(reportData.pageData);
  const setData = useTreatmentRecommendationsStore((store) => store.setData);
  useFocusEffect(useCallback(() => setData(footerData), [footerData, setData]));

  if (isReportDataLoading) return <ReportAppShell />;
  if (hasFailed) return <LoadFailure title="We could not load your report" onRetry={onRetry} />;
  return <NewSelfAssessmentReportScreen pageData={reportData.pageData} />;
}
