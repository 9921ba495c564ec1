export {
  DiagnosisReport,
  type IAdviceSectionProps,
  type IDiagnosisReportProps,
  type IDiagnosisSectionProps,
} from './DiagnosisReport';
export {
  DiagnosisReportAdvice,
  DiagnosisReportAdviceList,
  type IAdviceListProps,
  type IAdviceProps,
} from './DiagnosisReportAdvice';
